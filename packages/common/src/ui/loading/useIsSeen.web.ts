import { useHasLasted } from './useHasLasted';

const UNSEEN_MS = 400;

/**
 * The layer covers the page at once but shows a little later: most waits end sooner, and neither a
 * flash of the layer nor the animation player should cost the customer time.
 */
export const useIsSeen = (isLoading: boolean) => useHasLasted(isLoading, UNSEEN_MS);
