import { afterPaint } from '../afterPaint';

/** A busy page may have no idle moment. */
const MOST_MS = 3000;

const pageLoad = () =>
  new Promise<unknown>((resolve) => {
    if (document.readyState === 'complete') resolve(undefined);
    else window.addEventListener('load', resolve, { once: true });
  });

const idleMoment = () =>
  new Promise<unknown>((resolve) => {
    // Safari reports none.
    if ('requestIdleCallback' in window) requestIdleCallback(resolve, { timeout: MOST_MS });
    else afterPaint(() => resolve(undefined));
  });

/** When the libraries of outside services may be loaded: the first page comes before them. */
export const vendorTime = async () => {
  await pageLoad();
  await idleMoment();
};
