const handlers: (() => boolean)[] = [];

/** Runs at a press of the browser's back button; answers whether that has taken care of it. */
export const subscribeToBackButton = (onBack: () => boolean) => {
  handlers.push(onBack);
  return () => void handlers.splice(handlers.lastIndexOf(onBack), 1);
};

/** Asks, latest first, whether someone takes the press for which the navigation leaves a screen. */
export const isBackTaken = () =>
  window.event?.type === 'popstate' && handlers.toReversed().some((onBack) => onBack());

export const closeApp = () => {};
