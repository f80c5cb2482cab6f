import { Dimensions, useWindowDimensions } from 'react-native';

import { operatingSystem } from '../operatingSystem';
import { DeviceDetails } from '.';

export const SMALLER_DEVICES_WIDTH = 400;
/** From this window width on the web build lays out the menu as on a medium screen. */
export const MEDIUM_WEB_WIDTH = 768;

/** The web page is framed at a phone's width, however wide the window is. */
const WEB_PAGE_WIDTH = 430;
const widthOfPage = (width: number) =>
  operatingSystem.name === 'web' ? Math.min(width, WEB_PAGE_WIDTH) : width;
export const pageWidth = widthOfPage(Dimensions.get('screen').width);
export const usePageWidth = () => widthOfPage(useWindowDimensions().width);

/** Hardware names of the iPhones 5c to XR and of the 11. */
const olderIphones =
  '5,3 5,4 6,1 6,2 7,1 7,2 8,1 8,2 8,4 9,1 9,3 9,2 9,4 10,3 10,6 10,1 10,4 10,2 10,5 11,2 11,8 12,1'
    .split(' ')
    .map((model) => `iPhone${model}`);

export const isSmallerDevice = () => Dimensions.get('window').width < SMALLER_DEVICES_WIDTH;

export const isOldIOSDevice = () =>
  operatingSystem.name === 'ios' && olderIphones.includes(DeviceDetails.getDeviceId());
