import { Platform } from 'react-native';

export type TestIdProps = {
  testID?: string;
  accessibilityLabel?: string;
  'data-testid'?: string;
};

/** On Android the identifier is the accessibility label: spread it after a label of your own. */
export const generateTestID = (platform: string, id: string): TestIdProps => {
  switch (platform) {
    case 'ios':
      return { testID: id };
    case 'android':
      return { accessibilityLabel: id };
    case 'web':
      return { 'data-testid': id, testID: id };
    default:
      return {};
  }
};

/** The identifier as the running platform takes it. */
export const testId = (id: string) => generateTestID(Platform.OS, id);

/** An element id, which only the web build knows. */
export const generateWebID = (platform: string, id: string): { nativeID?: string } =>
  platform === 'web' ? { nativeID: id } : {};
