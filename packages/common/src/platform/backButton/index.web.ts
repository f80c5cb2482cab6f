/** Browsers have their own history instead. */
export const subscribeToBackButton = (_onBack: () => boolean) => () => {};
export const closeApp = () => {};
