import type { Action, ActionCreator } from '@reduxjs/toolkit';
import { call, put, race, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { monitoring } from '../../platform/monitoring';
import { authActions } from '../auth/slice';

interface Trigger<A extends Action> {
  type: string;
  match: (action: unknown) => action is A;
}

export type Handler<A extends Action> = (action: A) => Generator<unknown, unknown, never>;

/** An error that escapes a handler would end every watcher of the app. */
const guarded = <A extends Action>(handler: Handler<A>) =>
  function* (action: A) {
    try {
      yield* call(handler, action);
    } catch (error) {
      // The message only: a failed request carries tokens and personal data.
      const report = `${action.type}: ${error}`;
      monitoring.debug(report);
      if (process.env.NODE_ENV !== 'production') console.warn(report);
    }
  };

/** Each trigger starts the handler anew and cancels a run that is still under way. */
export const watchLatest = <A extends Action>(trigger: Trigger<A>, handler: Handler<A>) =>
  function* () {
    yield* takeLatest(trigger.type, guarded(handler));
  };

/** Each trigger has a run of its own. */
export const watchEvery = <A extends Action>(trigger: Trigger<A>, handler: Handler<A>) =>
  function* () {
    yield* takeEvery(trigger.type, guarded(handler));
  };

/** Drops a run that is still under way at such an action; `abandoned` ends what it leaves behind. */
export const until = <A extends Action>(
  end: ActionCreator<Action> | ActionCreator<Action>[],
  handler: Handler<A>,
  abandoned?: () => Action | undefined,
) =>
  function* (action: A) {
    const { ended } = yield* race({ done: call(handler, action), ended: take(end) });
    const last = ended && abandoned?.();
    if (last) yield* put(last);
  };

/**
 * For member data: an answer that arrives after the sign-out must not bring the member back. The
 * slice itself ends its loading then; `abandoned` is for what waits for more.
 */
export const whileSignedIn = <A extends Action>(handler: Handler<A>, abandoned?: () => Action) =>
  until(authActions.unsetToken, handler, abandoned);
