import { Platform } from 'react-native';

/**
 * For the screens that were built with it; it names elements by label, unlike `ui/testId`. It
 * belongs on the box around a text: on the text, screen readers would speak it instead.
 */
export const generateTestID = (id: string): { testID?: string; accessibilityLabel?: string } =>
  Platform.OS === 'ios' ? { testID: id } : { accessibilityLabel: id };
