/*
 * Exercises the service wrapper, its call log and the feeds together. A service records a call and
 * passes it to its present backend, which the tests swap through `connect` or `connectLater`. The
 * log and its switch belong to the module and not to one service, so both are reset after each
 * test.
 */
import { createFeed, createService, recorder } from '.';

const silent = { greet: (_name: string) => 'nobody' };

afterEach(() => {
  recorder.clear();
  recorder.switchOn(true);
});

it('records each call and answers with the backend that is connected', () => {
  const service = createService('greeter', silent);
  expect(service.greet('Ann')).toBe('nobody');
  service.connect({ greet: (name) => `Hola, ${name}` });
  expect(service.greet('Bob')).toBe('Hola, Bob');

  expect(recorder.calls('greeter')).toEqual([
    { service: 'greeter', operation: 'greet', values: ['Ann'] },
    { service: 'greeter', operation: 'greet', values: ['Bob'] },
  ]);
  expect(recorder.calls('another')).toEqual([]);
});

it('keeps nothing while it is off, and never more than 500 calls', () => {
  const service = createService('greeter', silent);
  recorder.switchOn(false);
  service.greet('Ann');
  expect(recorder.calls()).toEqual([]);

  recorder.switchOn(true);
  // One call more than the log holds: the call with `0` is dropped as the oldest, so `1` comes
  // first.
  for (let i = 0; i < 501; i += 1) service.greet(String(i));
  expect(recorder.calls()).toHaveLength(500);
  expect(recorder.calls()[0].values).toEqual(['1']);
});

it('lets a listener unsubscribe while an event is being sent', () => {
  const feed = createFeed<string>();
  const heard: string[] = [];
  const unsubscribe = feed.subscribe((event) => {
    heard.push(event);
    unsubscribe();
  });
  feed.subscribe((event) => heard.push(event.toUpperCase()));
  feed.send('a');
  feed.send('b');
  // Both listeners hear `a`, though the first unsubscribes while it is being sent; `b` reaches
  // only the second.
  expect(heard).toEqual(['a', 'A', 'B']);
});

it('keeps calls for a library that is still loading, in order', async () => {
  const greeted: string[] = [];
  const feed = createFeed<string>();
  const service = createService('greeter', {
    greet: async (name: string) => `nobody for ${name}`,
    subscribe: feed.subscribe,
  });
  let arrive = (_vendor: { greet: (name: string) => Promise<string> }) => {};
  service.connectLater(() => new Promise((resolve) => (arrive = resolve)));
  const answers = [service.greet('Ann'), service.greet('Bob')];
  service.subscribe((event) => greeted.push(event));
  // Names that begin with `subscribe` aren't held back, so the listener hears this before the
  // library has arrived.
  feed.send('at once');
  expect(greeted).toEqual(['at once']);

  // The loader runs only once `vendorTime` has resolved. Until then `arrive` is still the empty
  // function, and calling it would leave both answers waiting for good.
  await Promise.resolve();
  arrive({ greet: async (name) => `Hola, ${name}` });
  expect(await Promise.all(answers)).toEqual(['Hola, Ann', 'Hola, Bob']);
});

it('stays silent when the library cannot be loaded', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const service = createService('greeter', { greet: async () => 'nobody' });
  // After a failed load the waiting calls go to the silent backend, so the caller gets its answer
  // and no error.
  service.connectLater(() => Promise.reject(new Error('Blocked')));
  expect(await service.greet()).toBe('nobody');
});
