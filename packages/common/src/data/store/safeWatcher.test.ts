/*
 * Checks that watchers outlive failing handlers, answer only the latest request and give up when
 * the session ends. Sagas run on a bare channel without a store, and what they put is collected in
 * a list.
 */
import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { runSaga, stdChannel } from 'redux-saga';
import { all, call, fork, put } from 'typed-redux-saga';
import { recorder } from '../../platform/recorder';
import { authActions } from '../auth/slice';
import { watchLatest, whileSignedIn } from './safeWatcher';

const ask = createAction<string>('ask');
const answered = createAction<string>('answered');
const abandoned = createAction('abandoned');

const soon = () => new Promise((resolve) => setTimeout(resolve, 5));

function* slowAnswer({ payload }: ReturnType<typeof ask>) {
  yield* call(soon);
  yield* put(answered(payload));
}

function* failing(): Generator<never, void, never> {
  throw new Error('broken');
}

const run = async (watchers: (() => Generator)[], ...triggers: UnknownAction[]) => {
  const channel = stdChannel();
  const dispatched: unknown[] = [];
  // Puts are recorded but not fed back into the channel, so they trigger no watcher.
  const task = runSaga({ channel, dispatch: (action) => dispatched.push(action) }, function* () {
    yield* all(watchers.map((watcher) => fork(watcher)));
  });
  for (const trigger of triggers) channel.put(trigger);
  // Waits twice as long as slowAnswer takes, so its put has arrived.
  await soon().then(soon);
  // Watchers would otherwise go on listening after the test.
  task.cancel();
  return dispatched;
};

it('keeps the other watchers alive when a handler fails', async () => {
  const warning = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const watchers = [watchLatest(ask, failing), watchLatest(ask, slowAnswer)];
  // The second request replaces the first before its answer is ready.
  expect(await run(watchers, ask('1'), ask('2'))).toEqual([answered('2')]);
  // One warning for each request: the failing watcher was still there for the second.
  expect(warning).toHaveBeenCalledTimes(2);
  expect(recorder.calls('monitoring')).toHaveLength(2);
});

it('drops the answer of an ended session', async () => {
  const watcher = watchLatest(ask, whileSignedIn(slowAnswer, abandoned));
  expect(await run([watcher], ask('1'), authActions.unsetToken())).toEqual([abandoned()]);
});
