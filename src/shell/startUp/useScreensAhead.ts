/** Phones have every screen at hand. */
export const useScreensAhead = () => {};
