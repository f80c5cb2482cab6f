/** Phones show the layer as soon as it covers the screen. */
export const useIsSeen = (isLoading: boolean) => isLoading;
