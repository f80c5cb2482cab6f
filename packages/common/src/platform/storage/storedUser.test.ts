/*
 * Saves, loads and deletes one user and checks what is left, also after an entry has been damaged
 * in the stores directly. The tests reach the profile in the plain store under `userProfile`, and
 * the access token and card number in the secure store under their own keys. Each test starts
 * after a deletion, so no user carries over.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import type { CurrentUser } from '../../domain/types/user';
import { storageFailures } from '.';
import {
  deleteCurrentUserFromStorage,
  loadCurrentUserFromStorage,
  saveUserInStorage,
} from './storedUser';

const ann: CurrentUser = {
  firstName: 'Ann',
  lastName: 'Lee',
  email: 'ann@example.com',
  phoneNumber: '+61491570006',
  verifiedEmail: true,
  verifiedMobileNumber: true,
  accessToken: 'at-1',
  refreshToken: 'rt-1',
  cardNumber: '601',
  brazeId: 'b-ann',
  branchId: undefined,
};

beforeEach(deleteCurrentUserFromStorage);

it('loads what was saved', async () => {
  await saveUserInStorage(ann);
  // `toEqual` ignores undefined keys, so `branchId` may be absent from the loaded user.
  expect(await loadCurrentUserFromStorage()).toEqual(ann);
});

it('keeps a card number that arrived as a number', async () => {
  // The cast gets a number past the type check; it must come back as text.
  await saveUserInStorage({ ...ann, cardNumber: 601 as unknown as string });
  expect(await loadCurrentUserFromStorage()).toMatchObject({ cardNumber: '601' });
});

it('leaves nothing behind when the customer signs out during a save', async () => {
  const saving = saveUserInStorage(ann);
  // Gives the save a turn before the deletion begins, so that the two overlap.
  await Promise.resolve();
  await Promise.all([deleteCurrentUserFromStorage(), saving]);
  // Looks into the secure store itself, since a load that finds no user could hide a token left
  // behind.
  expect(await SecureStore.getItemAsync('accessToken')).toBeNull();
  expect(await loadCurrentUserFromStorage()).toBeUndefined();
});

// The first text breaks off and can't be parsed, while `5` parses but is no object. Each case
// spoils one entry of a complete user, so the remaining entries alone must not pass for one.
it.each([
  ['a damaged profile', () => AsyncStorage.setItem('userProfile', '{"firstName":')],
  ['a profile that is no record', () => AsyncStorage.setItem('userProfile', '5')],
  ['a missing card number', () => SecureStore.deleteItemAsync('cardNumber')],
])('counts %s as no stored user', async (_, damage) => {
  await saveUserInStorage(ann);
  await damage();
  expect(await loadCurrentUserFromStorage()).toBeUndefined();
});

it('reports a refused value and saves the rest', async () => {
  const failures: unknown[] = [];
  const unsubscribe = storageFailures.subscribe((failure) => failures.push(failure));
  await saveUserInStorage({ ...ann, phoneNumber: undefined });
  unsubscribe();
  // The undefined `phoneNumber` is the one refused value: it gives a single report and loads as
  // empty text, while the email is kept.
  expect(failures).toEqual([
    { store: 'secure', operation: 'saveValueInSecureStorage', error: expect.any(Error) },
  ]);
  expect(await loadCurrentUserFromStorage()).toMatchObject({ phoneNumber: '', email: ann.email });
});
