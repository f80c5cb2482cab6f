/*
 * Wraps the root reducer so that each action reaching it is recorded before state changes, Redux's
 * own initial one included. Tests dispatch through store, then pass sent an action matcher to get
 * the matching actions in order.
 */
import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { rootReducer, type RootState } from '@zor/common/data/store/rootReducer';

interface ActionKind<Sent> {
  match: (action: unknown) => action is Sent;
}

/** The store as screens know it. Nobody answers their requests: the test does. */
export function screenStore() {
  const actions: UnknownAction[] = [];
  const store = configureStore({
    reducer: (state: RootState | undefined, action: UnknownAction) => {
      actions.push(action);
      return rootReducer(state, action);
    },
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });
  return {
    store,
    sent: <Sent>({ match }: ActionKind<Sent>) => (actions as unknown[]).filter(match),
  };
}
