const handlers: (() => boolean)[] = [];

/** Runs at a press of the browser's back button; answers whether that has taken care of it. */
export const subscribeToBackButton = (onBack: () => boolean) => {
  handlers.push(onBack);
  return () => void handlers.splice(handlers.lastIndexOf(onBack), 1);
};

let answered: Event | undefined;

/** Asks, latest first, whether someone takes the press for which the navigation leaves a screen. */
export const isBackTaken = () => {
  const press = window.event;
  // Whoever takes it may leave a screen, too, which must not ask again.
  if (press?.type !== 'popstate' || press === answered) return false;
  answered = press;
  return !!handlers.findLast((onBack) => onBack());
};

export const closeApp = () => {};
