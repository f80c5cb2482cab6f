import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

export const secureStore = {
  getItem: (key: string) => getItemAsync(key),
  // Renewed tokens may arrive when the phone has just been locked.
  setItem: (key: string, value: string) =>
    setItemAsync(key, value, { keychainAccessible: AFTER_FIRST_UNLOCK }),
  removeItem: (key: string) => deleteItemAsync(key),
};
