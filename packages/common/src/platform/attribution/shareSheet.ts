import { shareText } from '../share';
import { attribution } from './index';

/** Shares a short link to something in the app; rejects when that fails. */
export const showBranchShareSheet = async (
  canonicalIdentifier: string,
  title: string,
  contentDescription: string,
  customMetadata: Record<string, string>,
) => {
  const content = { canonicalIdentifier, title, contentDescription, customMetadata };
  const message = await attribution.createShortLink(content, 'sharing');
  return shareText({ title, message });
};
