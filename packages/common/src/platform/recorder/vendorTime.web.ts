/** The first page must not share its connection and processor with them. */
const DELAY_AFTER_LOAD_MS = 3000;

const pageLoad = () =>
  new Promise<unknown>((resolve) => {
    if (document.readyState === 'complete') resolve(undefined);
    else window.addEventListener('load', resolve, { once: true });
  });

/** When the libraries of outside services may be loaded. */
export const vendorTime = async () => {
  await pageLoad();
  await new Promise((resolve) => setTimeout(resolve, DELAY_AFTER_LOAD_MS));
};
