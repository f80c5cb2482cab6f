/** No page may change the screen's brightness. */
export const keepScreenBright = (): (() => void) => () => {};
