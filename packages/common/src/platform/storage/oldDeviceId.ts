import { getValueFromSecureStorage } from './index';

/** Where the device's id of an earlier installation is kept. */
export const OLD_DEVICE_ID = 'oldDeviceId';

export const getOldDeviceIdFromSecureStorage = () => getValueFromSecureStorage(OLD_DEVICE_ID);
