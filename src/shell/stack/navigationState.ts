import { type NavigationState, type PartialState, useNavigation } from '@react-navigation/native';
import { afterPaint } from '@zor/common/platform/afterPaint';
import { createContext, useContext, useState, useSyncExternalStore } from 'react';

/*
 * Takes the place of two of the navigation library's modules, which change the whole page before the
 * browser can show anything.
 */

type State = NavigationState | PartialState<NavigationState> | undefined;

function createSignal() {
  const listeners = new Set<() => void>();
  return {
    send: () => listeners.forEach((listener) => listener()),
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

const changed = createSignal();
const drawn = createSignal();

/** Calls back as soon as the state changes, before the page follows. */
export const subscribeToState = changed.subscribe;

const keysOf = (state: State) => state?.routes.map(({ key }) => key).join();

/**
 * Whoever asks gets the newest state. Where screens open or close the page follows later: they take a
 * phone long enough to draw that the browser shows the press first.
 */
function createStore(initial: State) {
  let newest = initial;
  let shown = initial;
  let isWaiting = false;
  let updates: (() => void)[] = [];
  let isUpdating = false;
  let redraw = () => {};

  const show = () => {
    isWaiting = false;
    shown = newest;
    redraw();
    drawn.send();
  };
  const setState = (state: State) => {
    newest = state;
    if (isUpdating) return;
    changed.send();
    if (isWaiting) return;
    isWaiting = Boolean(shown?.routes[0].key) && keysOf(shown) !== keysOf(newest);
    if (isWaiting) afterPaint(show);
    else show();
  };
  return {
    getState: () => newest,
    getShown: () => shown,
    setState,
    subscribe(listener: () => void) {
      redraw = listener;
      return () => {
        redraw = () => {};
      };
    },
    scheduleUpdate: (update: () => void) => updates.push(update),
    flushUpdates() {
      if (!updates.length) return;
      // Navigators ask for them from the innermost out, but the outermost replaces the whole state.
      const due = updates.reverse();
      updates = [];
      isUpdating = true;
      due.forEach((update) => update());
      isUpdating = false;
      setState(newest);
    },
  };
}

/** The library's container keeps its state here. */
export function useSyncState(getInitialState: () => State) {
  const [{ getShown, subscribe, ...store }] = useState(() => createStore(getInitialState()));
  return { ...store, state: useSyncExternalStore(subscribe, getShown) };
}

// The library's providers fill them.
export const IsFocusedContext = createContext<boolean | undefined>(undefined);
export const FocusedRouteKeyContext = createContext<string | undefined>(undefined);

/**
 * From when a screen is drawn until it is left: it must not react to what changes with the leaving.
 * The leaving alone draws nothing anew before the page follows.
 */
export function useIsFocused() {
  const isDrawn = useContext(IsFocusedContext) ?? true;
  const { isFocused } = useNavigation();
  return useSyncExternalStore(drawn.subscribe, () => isDrawn && isFocused());
}
