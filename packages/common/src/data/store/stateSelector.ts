import type { RootState } from './rootReducer';

/** Reads one slice: `yield* select(stateSelector(StateEnum.order))`. */
export const stateSelector =
  <K extends keyof RootState>(key: K) =>
  (state: RootState): RootState[K] =>
    state[key];
