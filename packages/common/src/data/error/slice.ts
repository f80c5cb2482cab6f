/*
 * Holds one failure at a time for the whole app. A new failure overwrites the one before it, and
 * `clearError` puts the initial state back. The texts are looked up by region when the action is
 * handled, so a failure may arrive without a heading.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { getRegion } from '../../domain/region';
import type { ApiErrorResponse } from '../../domain/types/error';
import { ErrorTexts, textsOf } from '../../texts';

/** The latest failure of the whole app. */
export interface ErrorState {
  statusCode?: number | string | null;
  message?: string | null;
  title?: string | null;
  heading: string | null;
  isTimeout?: boolean;
}

export const initialState: ErrorState = {
  statusCode: null,
  message: null,
  title: null,
  heading: null,
  isTimeout: false,
};

const errorSlice = createSlice({
  name: 'Error',
  initialState,
  reducers: {
    setErrorAPIResponse(state, { payload }: PayloadAction<ApiErrorResponse | undefined>) {
      const texts = textsOf(ErrorTexts, getRegion());
      // No payload stands for no response at all, which has a heading of its own.
      if (!payload) {
        state.isTimeout = true;
        state.heading = texts.noResponseError;
        return;
      }
      state.title = payload.title;
      state.message = payload.message;
      state.statusCode = payload.statusCode;
      // `||` also replaces an empty heading, where `??` would keep it.
      state.heading = payload.heading || texts.defaultErrorHeading;
      state.isTimeout = payload.isTimeout;
    },
    clearError: () => initialState,
  },
});

export const errorActions = errorSlice.actions;
export const errorReducer = errorSlice.reducer;
