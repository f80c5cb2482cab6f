/** No native module of our own is linked in. */
export const requireOptionalNativeModule = () => null;
