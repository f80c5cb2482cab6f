import { type NavigationState, type PartialState, useNavigation } from '@react-navigation/native';
import { afterPaint } from '@zor/common/platform/afterPaint';
import { createContext, useContext, useState, useSyncExternalStore } from 'react';

/*
 * The web build takes this file in place of two of the navigation library's (see metro.config.js): the
 * one that keeps which pages are open, and `useIsFocused`.
 *
 * The library draws the new page while it handles the press. That takes a phone a quarter of a second,
 * in which the pressed button doesn't even change its colour. Here the browser shows the press first, and
 * the page follows. Whoever asks meanwhile where the customer is hears of the new page already, so that
 * a second press does nothing on the old one.
 *
 * To call the library a moment later instead is not the same: code that opens a page and asks right
 * after it would still find the old one.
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

/** Sent when the state changes, and when the page follows. */
const changed = createSignal();
const drawn = createSignal();

/** Calls back before the page follows: a page that closes can be hidden at once. */
export const subscribeToState = changed.subscribe;

const keysOf = (state: State) => state?.routes.map(({ key }) => key).join();

/** Two states: the newest, for whoever asks, and the one that is drawn. */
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
    // Only pages that open or close take long to draw. The very first one has nothing to wait for.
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

/** For the library's container, which is drawn anew by what this gives as `state`. */
export function useSyncState(getInitialState: () => State) {
  const [{ getShown, subscribe, ...store }] = useState(() => createStore(getInitialState()));
  return { ...store, state: useSyncExternalStore(subscribe, getShown) };
}

// The library's providers fill them: they tell a screen whether it is drawn as the one in front.
export const IsFocusedContext = createContext<boolean | undefined>(undefined);
export const FocusedRouteKeyContext = createContext<string | undefined>(undefined);

/**
 * Whether the customer is on this screen: from when it is drawn until another one is asked for.
 *
 * A screen that is being left may still be drawn again, say because the same press emptied the cart. It
 * is told then that it was left, so that it doesn't react. The leaving alone doesn't draw it: that would
 * hold up what the browser is to show.
 */
export function useIsFocused() {
  const isDrawn = useContext(IsFocusedContext) ?? true;
  const { isFocused } = useNavigation();
  return useSyncExternalStore(drawn.subscribe, () => isDrawn && isFocused());
}
