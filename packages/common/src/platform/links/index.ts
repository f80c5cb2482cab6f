import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';

import { attribution } from '../attribution';
import { AppSettings } from '../config';
import { operatingSystem } from '../operatingSystem';
import { isInAppBrowseable } from './addresses';
import { openSystemLink } from './systemLink';

export { isInAppBrowseable } from './addresses';
export { openMapsApp } from './maps';
export { openSystemLink } from './systemLink';

const browserSettings = {
  enableBarCollapsing: false,
  dismissButtonStyle: 'cancel',
  readerMode: false,
  showTitle: true,
  enableDefaultShareMenuItem: true,
  showInRecents: true,
} as const;

/** Opens pages inside the app and everything else through the system. A dead link does nothing. */
export const openLink = async (address: string) => {
  if (!isInAppBrowseable(address)) return openSystemLink(address);
  try {
    await WebBrowser.openBrowserAsync(address, browserSettings);
  } catch (error) {
    console.warn('A page could not be opened', error);
  }
};

/** What marketing links to. The deep-link service knows where it leads. */
export const openOffer = (address: string) => attribution.openURL(address);

/** What the code on a table holds. */
export const openCode = (text: string) => attribution.openURL(text);

/** Where the identity provider sends the customer back to. */
export const socialReturnAddress = () => `${AppSettings.appUrlScheme}://social`;

// With a return address Android reports the link twice; iOS reports it only with one.
const defaultReturnAddress = () =>
  operatingSystem.name === 'ios' ? socialReturnAddress() : undefined;

/**
 * A sign-in page; the link it ends with is followed like any link from outside. It holds a code, and
 * another app might take it from the system.
 */
export const openAuthLink = async (address: string, returnAddress = defaultReturnAddress()) => {
  if (!isInAppBrowseable(address)) return openSystemLink(address);
  try {
    const result = await WebBrowser.openAuthSessionAsync(address, returnAddress, browserSettings);
    if (result.type === 'success') attribution.openURL(result.url);
  } catch (error) {
    console.warn('The sign-in page could not be opened', error);
  }
};

/** Only a browser window can be the end of a sign-in. */
export const finishAuthLink = () => false;

/** The system's settings page of the app. */
export const openAppSettings = () => Linking.openSettings();
