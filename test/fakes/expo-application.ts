/**
 * Gives tests a fixed app version, build number and device identifiers.
 */
export const nativeApplicationVersion = '1.2.3';
export const nativeBuildVersion = '77';
export const getAndroidId = () => 'android-id';
export const getIosIdForVendorAsync = async () => 'ios-id';
