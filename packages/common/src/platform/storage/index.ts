/*
 * Wraps the plain and the secure store so that a failing operation doesn't reject. Each one runs
 * through `attempt`, which sends the failure to the `storageFailures` feed and resolves to null. A
 * read therefore gives null both for a missing key and for a failed read. Saving and deleting
 * resolve to nothing either way, so whoever must know of a lost write has to listen to the feed.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { createFeed } from '../recorder';
import { secureStore } from './secureStore';

export type StorageFailure = { store: 'plain' | 'secure'; operation: string; error: unknown };

/**
 * Listeners hear only failures sent after they subscribed; the latest one stays readable through
 * `last`.
 */
export const storageFailures = createFeed<StorageFailure>();

/** A storage failure is reported and otherwise counts as an absent value. */
const attempt = async <Value>(
  store: StorageFailure['store'],
  operation: string,
  perform: () => Promise<Value>,
): Promise<Value | null> => {
  try {
    // Without `await`, a rejected promise would pass the `catch` by and reach the caller.
    return await perform();
  } catch (error) {
    storageFailures.send({ store, operation, error });
    return null;
  }
};

export const getValueFromAsyncStorage = (key: string) =>
  attempt('plain', 'getValueFromAsyncStorage', () => AsyncStorage.getItem(key));

export const saveValueInAsyncStorage = async (key: string, value: string) => {
  await attempt('plain', 'saveValueInAsyncStorage', () => AsyncStorage.setItem(key, value));
};

export const deleteValueFromAsyncStorage = async (key: string) => {
  await attempt('plain', 'deleteValueFromAsyncStorage', () => AsyncStorage.removeItem(key));
};

/** Used when an account is deleted. */
export const clearAsyncStorage = async () => {
  await attempt('plain', 'clearAsyncStorage', () => AsyncStorage.clear());
};

export const getValueFromSecureStorage = (key: string) =>
  attempt('secure', 'getValueFromSecureStorage', () => secureStore.getItem(key));

export const saveValueInSecureStorage = async (key: string, value: string) => {
  await attempt('secure', 'saveValueInSecureStorage', () => secureStore.setItem(key, value));
};

export const deleteValueFromSecureStorage = async (key: string) => {
  await attempt('secure', 'deleteValueFromSecureStorage', () => secureStore.removeItem(key));
};
