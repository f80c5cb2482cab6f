/*
 * Shows where a delivery goes, and below it the ready time and the driver's instructions if there
 * are such. It only displays ready-made texts: the caller formats them and decides what a press
 * does. The row and its edit button share one onPress, so a tap on the text does the same as one
 * on the icon.
 */
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

interface DeliveryInfoProps {
  /**
   * Shown as it is, without a check for emptiness; CheckoutStep leaves out the whole card when
   * there is no address.
   */
  address: string;
  /** One line for each. */
  instructions: string;
  /** When the kitchen is ready; only of an order for another day. */
  time?: string;
  onPress: () => void;
}

export function DeliveryInfo({ address, instructions, time, onPress }: DeliveryInfoProps) {
  // If the row were one accessible element, a screen reader would read it as a whole and could not
  // reach the button inside. An empty time or instructions text drops its heading too, so no title
  // stands alone.
  return (
    // Screen readers and the keyboard have the icon.
    <PressableOpacity
      accessible={false}
      focusable={false}
      role="none"
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.texts}>
        <AppText style={styles.title}>{t('OrderManagement:deliveryAddressTitle')}</AppText>
        <AppText style={Typography.body}>{address}</AppText>
        {!!time && (
          <>
            <AppText style={[styles.title, { marginTop: Spacing.Thin }]}>
              {t('OrderManagement:readyTimeTitle')}
            </AppText>
            <AppText style={Typography.body}>{time}</AppText>
          </>
        )}
        {!!instructions && (
          <>
            <AppText style={[styles.title, { marginTop: Spacing.Thin }]}>
              {t('OrderManagement:deliveryInstructionsTitle')}
            </AppText>
            <AppText style={Typography.body}>{instructions}</AppText>
          </>
        )}
      </View>
      <IconButton iconImage={icons.icon_edit} size={25} withShadow={false} onPress={onPress} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Thin,
    // The button is larger than its icon, which ends with the card's other content.
    marginRight: -Spacing.Thin,
  },
  texts: { flex: 1 },
  title: { ...Typography.bodyBold, textTransform: 'capitalize' },
});
