/*
 * Shares a text through the browser's share sheet or copies it where there is none, and the
 * outcome tells the caller which.
 */
import type { SharedText, ShareOutcome } from './sharedText';

const isDismissal = (error: unknown) =>
  error instanceof DOMException && error.name === 'AbortError';

/** Browsers without a share sheet copy the message. */
export const shareText = async ({ title, message }: SharedText): Promise<ShareOutcome> => {
  if (!navigator.share) {
    // The title is left out here; only the message reaches the clipboard.
    await navigator.clipboard.writeText(message);
    return 'copied';
  }
  try {
    await navigator.share({ title, text: message });
  } catch (error) {
    // Closing the sheet raises an `AbortError`, which still ends as `shared`; other errors reach
    // the caller.
    if (!isDismissal(error)) throw error;
  }
  return 'shared';
};
