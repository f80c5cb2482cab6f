import { afterPaint } from './afterPaint';

/** A busy page may have none. */
const MOST_MS = 3000;

/** Waits until the browser has nothing better to do. */
export const idleMoment = () =>
  new Promise<unknown>((resolve) => {
    // Safari reports none.
    if ('requestIdleCallback' in window) requestIdleCallback(resolve, { timeout: MOST_MS });
    else afterPaint(() => resolve(undefined));
  });
