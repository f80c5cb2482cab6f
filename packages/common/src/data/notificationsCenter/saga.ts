import { call, put } from 'typed-redux-saga';

import { buildErrorRecord, getErrorBody } from '../error/buildErrorResponse';
import { errorActions } from '../error/slice';
import { watchLatest, whileSignedIn } from '../store/safeWatcher';
import { getNotificationsCenter, postNotificationsCenter } from './api';
import { notificationsCenterActions } from './slice';

export function* handleGetNotificationsCenter() {
  try {
    const groups = yield* call(getNotificationsCenter);
    yield* put(notificationsCenterActions.getNotificationsCenterSuccess(groups));
  } catch (failure) {
    yield* put(notificationsCenterActions.getNotificationsCenterError());
    yield* put(errorActions.setErrorAPIResponse(buildErrorRecord(failure)));
  }
}

export function* handleUpdateNotificationsCenter({
  payload,
}: ReturnType<typeof notificationsCenterActions.updateNotificationsCenter>) {
  try {
    yield* call(postNotificationsCenter, payload);
    yield* put(notificationsCenterActions.updateNotificationsCenterStatusSuccess(payload));
  } catch (failure) {
    yield* put(errorActions.setErrorAPIResponse(buildErrorRecord(failure)));
    yield* put(
      notificationsCenterActions.updateNotificationsCenterStatusError(getErrorBody(failure) ?? {}),
    );
  }
}

export const watchGetNotificationsCenter = watchLatest(
  notificationsCenterActions.getNotificationsCenter,
  whileSignedIn(handleGetNotificationsCenter),
);
export const watchUpdateNotificationsCenter = watchLatest(
  notificationsCenterActions.updateNotificationsCenter,
  whileSignedIn(handleUpdateNotificationsCenter),
);

export const notificationsCenterWatchers = [
  watchGetNotificationsCenter,
  watchUpdateNotificationsCenter,
];
