/*
 * Shows a wide outlined button with a translated title, and a tick while checked is true. It keeps
 * no state: a press just calls onPress, and the caller decides whether checked changes.
 */
import { Image, Pressable, StyleSheet } from 'react-native';

import { t } from '../../texts';
import { icons } from '../artwork/icons';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { BorderRadius, IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type MakeItAMealButtonProps = {
  onPress: () => void;
  checked?: boolean;
  /**
   * Blocks presses and greys the border and the title. A tick still shows if checked is set too.
   */
  mealDisabled?: boolean;
};

export const MakeItAMealButton = ({
  onPress,
  checked = false,
  mealDisabled = false,
}: MakeItAMealButtonProps) => (
  <Pressable
    role="button"
    aria-pressed={checked}
    disabled={mealDisabled}
    onPress={() => onPress()}
    style={[styles.button, mealDisabled && { borderColor: CommonColors.lightGrey }]}
  >
    <AppText style={[styles.title, mealDisabled && { color: CommonColors.uiGrey }]}>
      {t('OrderManagement:makeMealSection')}
    </AppText>
    {checked && <Image source={icons.icon_tick_small} style={styles.tick} />}
  </Pressable>
);

/**
 * The tick is placed absolutely, so the title stays centred and does not jump when the tick comes
 * or goes. The grey colours stand later in the style arrays and so win over these.
 */
const styles = StyleSheet.create({
  button: {
    width: '100%',
    height: 48,
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: CommonColors.yellow,
    borderRadius: BorderRadius.Medium,
    backgroundColor: CommonColors.white,
  },
  title: {
    ...centredOnLine(CommonTypography.titleThree),
    color: CommonColors.black,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  tick: {
    position: 'absolute',
    right: Spacing.Light,
    width: IconSize.Regular,
    height: IconSize.Regular,
  },
});
