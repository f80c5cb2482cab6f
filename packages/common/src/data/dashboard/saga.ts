/*
 * Loads the app's settings on `getMobileAppConfig`, stores them and passes the cutlery switch on
 * to the order slice. A failure on the way ends in `getMobileAppConfigError`, without its details.
 */
import { call, put } from 'typed-redux-saga';
import { orderActions } from '../order/slice';
import { watchLatest } from '../store/safeWatcher';
import { getMobileAppConfig } from './api';
import { dashboardActions } from './slice';

export function* handleGetAppConfig() {
  try {
    const config = yield* call(getMobileAppConfig);
    yield* put(dashboardActions.getMobileAppConfigSuccess(config));
    // `!!` makes an absent setting false.
    yield* put(orderActions.setIncludeCutlery(!!config.enableRequestCutlery));
  } catch {
    yield* put(dashboardActions.getMobileAppConfigError());
  }
}

export const watchGetAppConfig = watchLatest(
  dashboardActions.getMobileAppConfig,
  handleGetAppConfig,
);

export const dashboardWatchers = [watchGetAppConfig];
