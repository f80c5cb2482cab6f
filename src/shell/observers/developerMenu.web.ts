/** Browsers have tools of their own. */
export const addMenuItem = (_title: string, _action: () => void) => {};
