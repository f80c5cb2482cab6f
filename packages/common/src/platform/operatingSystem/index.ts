import { Platform } from 'react-native';

/** The system's name and version as it reports them itself; on Android the API level. */
export const operatingSystem: { name: string; version: string } = {
  name: Platform.OS,
  version: String(Platform.Version ?? ''),
};
