import * as WebBrowser from 'expo-web-browser';

import { attribution } from '../attribution';
import { appLink } from '../attribution/systemLinks.web';
import { isInAppBrowseable } from './addresses';
import { openSystemLink } from './systemLink';

export { isInAppBrowseable } from './addresses';
export { openMapsApp } from './maps';
export { openSystemLink, openSystemLink as openLink } from './systemLink';

/** Where the identity provider sends the customer back to: a page of this site. */
export const socialReturnAddress = () => `${window.location.origin}/social`;

/** A sign-in page in a window of its own, so that this page keeps its cart. */
export const openAuthLink = async (address: string, returnAddress?: string) => {
  if (!isInAppBrowseable(address)) return openSystemLink(address);
  try {
    const result = await WebBrowser.openAuthSessionAsync(address, returnAddress);
    if (result.type === 'success') attribution.openURL(appLink(new URL(result.url)));
  } catch (error) {
    console.warn('The sign-in page could not be opened', error);
  }
};

/**
 * Called before anything is drawn: true when this window is the end of a sign-in. It has then told
 * the page that opened it, which closes it.
 */
export const finishAuthLink = () =>
  !!window.opener && WebBrowser.maybeCompleteAuthSession().type === 'success';

/** A browser lets no page open its settings. */
export const openAppSettings = async () => {};
