import { attribution } from '../attribution';
import { appLink } from '../attribution/systemLinks.web';
import { AppSettings } from '../config';
import { isInAppBrowseable } from './addresses';
import { openSystemLink as openInTab } from './systemLink';

export { isInAppBrowseable } from './addresses';
export { openMapsApp } from './maps';

/** A browser blocks the new tab of a page that was loaded for this address alone: nobody has pressed there. */
const isPassedThrough = () => navigator.userActivation?.hasBeenActive === false;

export const openSystemLink = async (address: string) => {
  if (isInAppBrowseable(address) && isPassedThrough()) window.location.replace(address);
  else await openInTab(address);
};
export const openLink = openSystemLink;

/** What marketing links to: a place in the app, or a page of another site. */
export const openOffer = (address: string) => {
  const isOurs = address.startsWith(`${window.location.origin}/`);
  if (isInAppBrowseable(address) && !isOurs) void openLink(address);
  else attribution.openURL(address);
};

/**
 * What the code on a table holds. Where a link of the deep-link service leads is known to that service
 * alone, which sends the browser there.
 */
export const openCode = (text: string) => {
  const { branchDomain } = AppSettings;
  if (branchDomain && text.startsWith(`https://${branchDomain}/`)) window.location.assign(text);
  else attribution.openURL(text);
};

/** Where the identity provider sends the customer back to: a page of this site. */
export const socialReturnAddress = () => `${window.location.origin}/social`;

const WIDTH = 500;
const HEIGHT = 650;
const inTheMiddle = () =>
  `popup,width=${WIDTH},height=${HEIGHT}` +
  `,left=${Math.max(0, (window.screen.width - WIDTH) / 2)}` +
  `,top=${Math.max(0, (window.screen.height - HEIGHT) / 2)}`;

/**
 * A sign-in page in a window of its own, so that this page keeps its cart. Fails when the browser
 * blocks the window.
 */
export const openAuthLink = async (address: string) => {
  if (!isInAppBrowseable(address)) return openSystemLink(address);
  const signIn = window.open(address, 'signIn', inTheMiddle());
  if (!signIn) throw new Error('The browser opened no window for the sign-in');
  signIn.focus();
  const onAuthEnd = (end: string) => {
    signIn.close();
    attribution.openURL(appLink(new URL(end)));
  };
  Object.assign(window, { onAuthEnd });
};

/**
 * Called before anything is drawn: true when this window is the end of a sign-in. It has then told
 * the page that opened it, which closes it.
 */
export const finishAuthLink = () => {
  if (window.location.pathname !== new URL(socialReturnAddress()).pathname) return false;
  try {
    window.opener.onAuthEnd(window.location.href);
    return true;
  } catch {
    // No page of this site waits for it: the sign-in goes on here.
    return false;
  }
};

/** A browser lets no page open its settings. */
export const openAppSettings = async () => {};
