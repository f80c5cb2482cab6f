/**
 * Keeps entries in memory, with null for an unknown key.
 */
const values = new Map<string, string>();

export const getItemAsync = async (key: string) => values.get(key) ?? null;

export const setItemAsync = async (key: string, value: string) => {
  // In an async function this becomes a rejected promise.
  if (typeof value !== 'string') throw new Error('Values must be strings');
  values.set(key, value);
};

export const deleteItemAsync = async (key: string) => {
  values.delete(key);
};
