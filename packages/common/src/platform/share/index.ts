import { Share } from 'react-native';

export interface SharedText {
  title?: string;
  message: string;
}

/** What became of it. A copied text needs a word to the customer. */
export type ShareOutcome = 'shared' | 'copied';

/** Opens the system's share sheet; rejects when it cannot be opened. */
export const shareText = async (text: SharedText): Promise<ShareOutcome> => {
  await Share.share(text);
  return 'shared';
};
