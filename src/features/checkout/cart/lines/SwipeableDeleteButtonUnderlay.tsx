import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { type DragX, GrowingAction } from '@zor/common/ui/gesture/SwipeableRow';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize } from '@zor/common/ui/theme/scales';
import { Image, Pressable, StyleSheet } from 'react-native';

const DELETE_WIDTH = 100;

interface SwipeableDeleteButtonUnderlayProps {
  /** How far the row is drawn; negative to the left. */
  dragX: DragX;
  onDelete: () => void;
}

/** Under a cart line that is drawn aside. */
export function SwipeableDeleteButtonUnderlay({
  dragX,
  onDelete,
}: SwipeableDeleteButtonUnderlayProps) {
  return (
    <Pressable
      role="button"
      // By keyboard it would be pressed unseen; the line has a button of its own to delete it.
      tabIndex={-1}
      onPress={onDelete}
      style={styles.area}
      {...testId('CartItemRemoveButton')}
    >
      <GrowingAction dragX={dragX} width={DELETE_WIDTH}>
        <Image source={icons.icon_delete} tintColor={Colors.yellow} style={styles.icon} />
        <AppText style={styles.text}>{t('CheckoutPayment:removeLabel')}</AppText>
      </GrowingAction>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: {
    width: DELETE_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
  },
  icon: { width: IconSize.Medium, height: IconSize.Medium },
  text: { ...Typography.titleThree, color: Colors.yellow },
});
