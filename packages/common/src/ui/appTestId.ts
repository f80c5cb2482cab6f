import { Platform } from 'react-native';

/** For the screens that were built with it; it names web elements by label, unlike `ui/testId`. */
export const generateTestID = (id: string): { testID?: string; accessibilityLabel?: string } =>
  Platform.OS === 'ios' ? { testID: id } : { accessibilityLabel: id };
