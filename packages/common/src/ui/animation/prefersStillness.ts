/** Asked anew each time: the customer may change it while a page is open. */
export const prefersStillness = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
