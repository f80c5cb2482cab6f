import { canceledCode } from './httpStatus';

/** Sends requests of which only the newest counts: each aborts the one still running. */
export const createLatestRequest = () => {
  let running: AbortController | undefined;
  const abort = () => running?.abort();
  return {
    abort,
    async send<Answer>(request: (abortController: AbortController) => Promise<Answer>) {
      abort();
      const current = new AbortController();
      running = current;
      try {
        return await request(current);
      } finally {
        // An aborted request ends after its successor has started.
        if (running === current) running = undefined;
      }
    },
  };
};

/** The app ended this request itself, so nothing went wrong. */
export const isAborted = (failure: unknown) =>
  failure instanceof Object && 'message' in failure && failure.message === canceledCode;
