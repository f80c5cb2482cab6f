import { AppState as System, type AppStateStatus } from 'react-native';

/** A browser is never "inactive": a hidden tab is in the background. */
export type AppState = AppStateStatus;

export const appState = {
  current: (): AppState => System.currentState,
  subscribe: (listener: (state: AppState) => void) => {
    const subscription = System.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
