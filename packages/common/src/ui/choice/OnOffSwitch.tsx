import { Platform, Switch } from 'react-native';

import { generateTestID } from '../testId';
import { CommonColors } from '../theme/palette';

export type OnOffSwitchProps = {
  /** For screen readers: what is switched. */
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  testId?: string;
};

// Browsers draw the thumb of a switch that is on in a colour of its own.
const thumb = { thumbColor: CommonColors.white, activeThumbColor: CommonColors.white };

export const OnOffSwitch = ({ label, testId, ...props }: OnOffSwitchProps) => (
  <Switch
    accessibilityLabel={label}
    trackColor={{ false: CommonColors.switchGrey, true: CommonColors.lightGreen }}
    {...thumb}
    {...(testId && generateTestID(Platform.OS, testId))}
    {...props}
    style={props.disabled && { opacity: 0.5 }}
  />
);
