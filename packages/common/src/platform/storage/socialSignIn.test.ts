/*
 * Checks that a started sign-in can be taken once and only within its time limit. Taking it
 * removes the stored mark, so a second take finds nothing.
 */
import { markSocialSignInStarted, takeStartedSocialSignIn } from './socialSignIn';

afterEach(() => jest.restoreAllMocks());

it('accepts one returned code for each sign-in started here a short while ago', async () => {
  expect(await takeStartedSocialSignIn()).toBe(false);
  await markSocialSignInStarted();
  expect(await takeStartedSocialSignIn()).toBe(true);
  expect(await takeStartedSocialSignIn()).toBe(false);

  await markSocialSignInStarted();
  // Eleven minutes exceed the limit of ten, so the mark is present but too old.
  const later = Date.now() + 11 * 60 * 1000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(await takeStartedSocialSignIn()).toBe(false);
});
