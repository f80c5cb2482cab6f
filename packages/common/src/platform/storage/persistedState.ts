type Persistor = { purge: () => Promise<unknown> };

let persistor: Persistor | undefined;

/** For a layer that keeps the state on the device. The app has none at present. */
export const setUpPersistorInstance = (instance: Persistor) => {
  persistor = instance;
};

export const clearPersistedState = async () => {
  try {
    await persistor?.purge();
  } catch (error) {
    console.warn('The persisted state could not be purged', error);
  }
};
