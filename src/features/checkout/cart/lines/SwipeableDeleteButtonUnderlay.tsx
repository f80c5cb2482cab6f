import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize } from '@zor/common/ui/theme/scales';
import { Image, Pressable, StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

const DELETE_WIDTH = 100;

export interface SwipeableDeleteButtonUnderlayProps {
  /** How far the row is drawn; negative to the left. */
  dragX: SharedValue<number>;
  onDelete: () => void;
}

/** Comes into view, and grows, as the row over it is drawn aside. */
export function SwipeableDeleteButtonUnderlay({
  dragX,
  onDelete,
}: SwipeableDeleteButtonUnderlayProps) {
  const growing = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(dragX.value, [-DELETE_WIDTH, 0], [0.9, 0], 'clamp') }],
  }));
  return (
    <Pressable
      role="button"
      // By keyboard it would be pressed unseen; the line has a button of its own to delete it.
      tabIndex={-1}
      onPress={onDelete}
      style={styles.area}
      {...testId('CartItemRemoveButton')}
    >
      <Animated.View style={[styles.column, growing]}>
        <Image source={icons.icon_delete} tintColor={Colors.yellow} style={styles.icon} />
        <AppText style={styles.text}>{t('CheckoutPayment:removeLabel')}</AppText>
      </Animated.View>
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
  column: { alignItems: 'center' },
  icon: { width: IconSize.Medium, height: IconSize.Medium },
  text: { ...Typography.titleThree, color: Colors.yellow },
});
