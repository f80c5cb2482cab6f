import type { Action } from '@reduxjs/toolkit';
import { put } from 'typed-redux-saga';
import type { ApiErrorResponse } from '../../domain/types/error';
import { buildErrorResponse } from './buildErrorResponse';
import { errorActions } from './slice';

/** Tells the failure to its own slice and to the one that keeps the app's latest. */
export function* reportFailure(failure: unknown, toAction: (error: ApiErrorResponse) => Action) {
  const error = buildErrorResponse(failure);
  yield* put(toAction(error));
  yield* put(errorActions.setErrorAPIResponse(error));
}
