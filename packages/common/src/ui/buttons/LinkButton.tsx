import { type GestureResponderEvent, Platform, Pressable, StyleSheet } from 'react-native';

import { generateTestID } from '../testId';
import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { BorderRadius } from '../theme/scales';
import { Typography } from '../theme/typography';

export type LinkButtonProps = {
  buttonName: string;
  onPress?: (event: GestureResponderEvent) => void;
  boldText?: boolean;
  testId?: string;
};

export const LinkButton = ({ buttonName, onPress, boldText, testId }: LinkButtonProps) => (
  <Pressable
    role="button"
    {...(testId ? generateTestID(Platform.OS, testId) : undefined)}
    onPress={onPress}
    style={styles.touchArea}
  >
    {({ pressed }) => (
      <AppText
        style={[
          boldText ? Typography.bodyBold : Typography.body,
          styles.text,
          pressed ? styles.pressed : styles.underlined,
        ]}
      >
        {buttonName}
      </AppText>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  // Makes the 24 points of a line a target of 44 without moving what stands around it.
  touchArea: { paddingVertical: 10, marginVertical: -10 },
  text: { borderRadius: BorderRadius.Light, backgroundColor: CommonColors.white },
  underlined: { textDecorationLine: 'underline' },
  pressed: { backgroundColor: CommonColors.starburstOpacity, textDecorationLine: 'none' },
});
