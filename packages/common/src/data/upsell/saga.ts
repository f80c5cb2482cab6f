/*
 * Answers a request for upsell suggestions by loading them and storing them in the list that
 * belongs to the requested type. Runs are independent, so a cart and a pre-cart request do not
 * cancel each other.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { call, put } from 'typed-redux-saga';
import { UpsellType } from '../../domain/types/config';
import { watchEvery } from '../store/safeWatcher';
import { getUpsellFromConfig } from './api';
import { upsellActions } from './slice';

export function* handleGetUpsellFromConfig({ payload: type }: PayloadAction<UpsellType>) {
  try {
    const configs = yield* call(getUpsellFromConfig, type);
    yield* put(
      type === UpsellType.INCART
        ? upsellActions.setUpsellItemsInCardFromConfigSuccess(configs)
        : upsellActions.setUpsellItemsPreCardFromConfigSuccess(configs),
    );
  } catch {
    // The error itself is dropped; this action only ends the loading.
    yield* put(upsellActions.getUpsellFromConfigFailed());
  }
}

export const watchGetUpsellFromConfig = watchEvery(
  upsellActions.getUpsellFromConfig,
  handleGetUpsellFromConfig,
);

export const upsellWatchers = [watchGetUpsellFromConfig];
