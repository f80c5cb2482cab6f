/*
 * Checks that a rejected reading becomes an empty text and that the failure is not remembered: the
 * next call reads anew.
 */
import Constants from 'expo-constants';

import { DeviceDetails } from '.';

it('gives an empty text for what the device cannot tell', async () => {
  jest.spyOn(Constants, 'getWebViewUserAgentAsync').mockRejectedValueOnce(new Error('No web view'));
  expect(await DeviceDetails.getUserAgent()).toBe('');
  expect(await DeviceDetails.getUserAgent()).toBe('Android test device');
  expect(await DeviceDetails.getUniqueId()).toBe('android-id');
});
