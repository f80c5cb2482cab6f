import { idleMoment } from '../idleMoment';

const pageLoad = () =>
  new Promise<unknown>((resolve) => {
    if (document.readyState === 'complete') resolve(undefined);
    else window.addEventListener('load', resolve, { once: true });
  });

/** When the libraries of outside services may be loaded: the first page comes before them. */
export const vendorTime = async () => {
  await pageLoad();
  await idleMoment();
};
