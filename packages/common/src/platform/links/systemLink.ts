import { Linking } from 'react-native';

import { isRefused } from './addresses';

/** Hands the address to the operating system, on the web to a new tab. A dead link does nothing. */
export const openSystemLink = async (address: string) => {
  if (!address || isRefused(address)) return;
  try {
    await Linking.openURL(address);
  } catch (error) {
    console.warn('A link could not be opened', error);
  }
};
