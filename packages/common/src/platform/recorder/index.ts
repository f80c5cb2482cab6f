import { vendorTime } from './vendorTime';

/** What an outside service was told. */
export type Call = { service: string; operation: string; values: unknown[] };

const MOST_CALLS = 500;
const calls: Call[] = [];
let isRecording = process.env.NODE_ENV !== 'production';

/** Tests and development pages read here what the outside services were told. */
export const recorder = {
  isOn: () => isRecording,
  switchOn: (on: boolean) => {
    isRecording = on;
  },
  calls: (service?: string) => calls.filter((call) => !service || call.service === service),
  clear: () => {
    calls.length = 0;
  },
};

const record = (call: Call) => {
  if (!isRecording) return;
  calls.push(call);
  if (calls.length > MOST_CALLS) calls.shift();
};

/** Opening a link and listening can't wait: they stay here, and the vendor uses the same feeds. */
export type Vendor<Backend> = Omit<Backend, `${'subscribe' | 'open'}${string}`>;
const isImmediate = (operation: string) => /^(subscribe|open)/.test(operation);

const waiting = <Backend extends object>(
  name: string,
  silent: Backend,
  load: () => Promise<Vendor<Backend>>,
): Backend => {
  const loaded = vendorTime()
    .then(load)
    .catch((error) => {
      console.warn('An outside service could not be loaded', error);
      return silent;
    });
  const wait =
    (operation: string) =>
    (...values: unknown[]) => {
      const answer = loaded.then((vendor) =>
        (vendor as Record<string, (...args: unknown[]) => unknown>)[operation](...values),
      );
      // Whoever needs the answer hears of a failure; for all others it must not matter.
      answer.catch((error) => {
        if (isRecording) console.error(`The service "${name}" failed at ${operation}`, error);
      });
      return answer;
    };
  const operations = Object.entries(silent).map(([operation, answer]) => [
    operation,
    isImmediate(operation) ? answer : wait(operation),
  ]);
  return Object.fromEntries(operations) as Backend;
};

/**
 * An outside service as the app sees it. Calls go to the vendor's backend once one is connected,
 * to the given silent one until then.
 */
export const createService = <Backend extends object>(name: string, silent: Backend) => {
  let backend = silent;
  const forward =
    (operation: string) =>
    (...values: unknown[]) => {
      record({ service: name, operation, values });
      return (backend as Record<string, (...args: unknown[]) => unknown>)[operation](...values);
    };
  const operations = Object.keys(silent).map((operation) => [operation, forward(operation)]);
  return {
    ...(Object.fromEntries(operations) as Backend),
    connect: (vendor: Backend) => {
      backend = vendor;
    },
    /** Calls wait for the vendor's library, in order; without it the service stays silent. */
    connectLater: (load: () => Promise<Vendor<Backend>>) => {
      backend = waiting(name, silent, load);
    },
  };
};

/** Events that a silent service reports: whoever has the feed can send one. */
export const createFeed = <Event>() => {
  const listeners = new Set<(event: Event) => void>();
  let last: Event | undefined;
  return {
    last: () => last,
    send: (event: Event) => {
      last = event;
      [...listeners].forEach((listener) => listener(event));
    },
    subscribe: (listener: (event: Event) => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
};

/** An operation of a silent service that has nothing to do. */
export const silently = () => {};
