import type { SharedText } from './index';

const isDismissal = (error: unknown) =>
  error instanceof DOMException && error.name === 'AbortError';

/** Browsers without a share sheet copy the message. */
export const shareText = async ({ title, message }: SharedText) => {
  if (!navigator.share) return navigator.clipboard.writeText(message);
  try {
    await navigator.share({ title, text: message });
  } catch (error) {
    if (!isDismissal(error)) throw error;
  }
};
