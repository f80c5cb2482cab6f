const handlers: (() => void)[] = [];

/** Takes the presses of the browser's back button; the latest listener gets them. */
export const subscribeToBackButton = (onBack: () => void) => {
  handlers.push(onBack);
  return () => void handlers.splice(handlers.lastIndexOf(onBack), 1);
};

/** Whether someone would take a press now. */
export const isBackAwaited = () => handlers.length > 0;

let answered: Event | undefined;

/** Gives the press for which the navigation leaves a screen to whoever takes it, and tells whether. */
export const isBackTaken = () => {
  const press = window.event;
  // Whoever takes it may leave a screen, too, which must not ask again.
  if (press?.type !== 'popstate' || press === answered || !isBackAwaited()) return false;
  answered = press;
  handlers.at(-1)?.();
  return true;
};

export const closeApp = () => {};
