import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';

/** A fresh store with its watchers running until `stop`. */
export const createAppStore = () => {
  const effects = createSagaMiddleware();
  const created = configureStore({
    reducer: rootReducer,
    devTools: process.env.NODE_ENV !== 'production',
    // The state holds callbacks, so it is never checked for being serialisable.
    middleware: (defaults) => defaults({ thunk: false, serializableCheck: false }).concat(effects),
  });
  const watchers = effects.run(rootSaga);
  return Object.assign(created, { stop: () => watchers.cancel() });
};

export const store = createAppStore();

export type AppStore = ReturnType<typeof createAppStore>;
export type AppDispatch = AppStore['dispatch'];
