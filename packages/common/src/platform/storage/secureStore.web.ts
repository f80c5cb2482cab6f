/** Browsers have no secure store. The session outlives a reload and ends with the tab. */
export const secureStore = {
  getItem: async (key: string) => sessionStorage.getItem(key),
  setItem: async (key: string, value: string) => {
    if (typeof value !== 'string') throw new Error(`No text given for "${key}"`);
    sessionStorage.setItem(key, value);
  },
  removeItem: async (key: string) => sessionStorage.removeItem(key),
};
