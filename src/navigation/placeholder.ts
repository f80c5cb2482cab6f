/*
 * Gives `lazyScreen` a dynamic import, so `PlaceholderScreen` is not imported up front.
 */
import { lazyScreen } from './lazyScreen';

export const placeholder = lazyScreen(
  async () => (await import('./PlaceholderScreen')).PlaceholderScreen,
);
