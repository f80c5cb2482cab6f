/** When the libraries of outside services may be loaded: on phones they are part of the app. */
export const vendorTime = async () => {};
