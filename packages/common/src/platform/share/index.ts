import { Share } from 'react-native';

export interface SharedText {
  title?: string;
  message: string;
}

/** Opens the system's share sheet; rejects when it cannot be opened. */
export const shareText = async (text: SharedText) => {
  await Share.share(text);
};
