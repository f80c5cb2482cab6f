import type { ReactNode } from 'react';
import { Platform, Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { generateTestID } from '../testId';

export type ChoiceRowProps = {
  role: 'radio' | 'checkbox' | 'switch';
  isChosen: boolean;
  disabled?: boolean;
  onPress: () => void;
  testId?: string;
  /** What a screen reader calls it; its texts unless given. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

export const ChoiceRow = ({ role, isChosen, onPress, testId, label, ...props }: ChoiceRowProps) => (
  <Pressable
    role={role}
    aria-checked={isChosen}
    accessibilityLabel={label}
    {...(testId && generateTestID(Platform.OS, testId))}
    onPress={() => onPress()}
    onKeyDown={(event) => {
      // Browsers press only buttons with the space bar by themselves.
      if (event.key !== ' ' || props.disabled) return;
      event.preventDefault();
      onPress();
    }}
    {...props}
  />
);
