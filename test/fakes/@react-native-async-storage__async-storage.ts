/**
 * Keeps entries in memory for as long as the module lives; an unknown key gives null.
 */
const values = new Map<string, string>();

const AsyncStorage = {
  getItem: async (key: string) => values.get(key) ?? null,
  setItem: async (key: string, value: string) => {
    values.set(key, value);
  },
  removeItem: async (key: string) => {
    values.delete(key);
  },
  clear: async () => values.clear(),
};

export default AsyncStorage;
