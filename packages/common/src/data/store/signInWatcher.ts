import type { Action, ActionCreator } from '@reduxjs/toolkit';

import { authActions } from '../auth/slice';
import { RegistrationAction } from '../registration/slice';
import { socialActions } from '../social/slice';
import { type Handler, until, watchLatest } from './safeWatcher';

const waysIn: ActionCreator<Action>[] = [
  authActions.login,
  authActions.verifyLoginOTP,
  socialActions.getSocialSignIn,
  RegistrationAction.registerUser,
  RegistrationAction.registerSocialUser,
];
const outcomes: ActionCreator<Action>[] = [
  authActions.loginSuccess,
  authActions.registerSuccess,
  authActions.logoutCurrentDevice,
  authActions.logoutAllDevices,
];

/**
 * One attempt to sign in at a time: the next one, a success and a sign-out end it, and its answer
 * counts no more. Its own success ends it too, so that is the last thing a handler tells.
 */
export const watchSignIn = <A extends Action>(
  trigger: ActionCreator<A> & Parameters<typeof watchLatest<A>>[0],
  handler: Handler<A>,
  abandoned?: () => Action,
) => {
  const others = waysIn.filter((wayIn) => wayIn !== trigger);
  return watchLatest(trigger, until([...others, ...outcomes], handler, abandoned));
};
