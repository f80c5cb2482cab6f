/*
 * Draws one outlined button that leads to entering a promo code. It keeps no state and knows
 * nothing of navigation: a press calls onPress, and the caller decides what opens.
 */
import { t } from '@zor/common/texts';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

/** The way to the voucher codes. */
export const PromosAndRewardsSection = ({ onPress }: { onPress: () => void }) => (
  <View {...testId('CartRewards')}>
    <PressableOpacity onPress={onPress} style={styles.box} {...testId('yellow-apply-button')}>
      <AppText style={Typography.titleThree} {...testId('VorlaHeaderTitle')}>
        {t('Loyalty:+enterPromoCode')}
      </AppText>
    </PressableOpacity>
  </View>
);

/**
 * A minimum height instead of a fixed one lets the button grow with a large system font, where its
 * label would otherwise be cut off.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 48,
    marginHorizontal: Spacing.Light,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.yellow,
    borderRadius: BorderRadius.Medium,
  },
});
