/** The little of React Native that the platform adapters use. */
export const Platform = { OS: 'android', Version: 34 };
export const NativeModules = {};
