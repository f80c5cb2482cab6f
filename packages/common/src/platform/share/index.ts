import { Share } from 'react-native';
import type { SharedText, ShareOutcome } from './sharedText';

/** Opens the system's share sheet; rejects when it cannot be opened. */
export const shareText = async (text: SharedText): Promise<ShareOutcome> => {
  await Share.share(text);
  return 'shared';
};
