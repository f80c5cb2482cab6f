/*
 * Renders one filter chip, an optional icon and a title, whose colours tell whether it is
 * selected. It holds no state: a tap reports the current selection, and the look changes once the
 * parent passes a new `selected`.
 */
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { touchReach } from '@zor/common/ui/buttons/touchReach';
import { getServiceIconUrl } from '@zor/common/ui/restaurant/serviceIcons';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet, View } from 'react-native';

export interface StoreFilterTagProps {
  title: string;
  selected: boolean;
  /** Called with whether it was selected. */
  onPress: (isSelected: boolean) => void;
}

/**
 * Feeds the chip's height, its radius and the touch area, so change it here and not in the styles.
 */
const HEIGHT = 32;

export function StoreFilterTag({ title, selected, onPress }: StoreFilterTagProps) {
  // Looked up by the title, so a changed or translated title may lose its icon; the chip then
  // shows only text.
  const icon = getServiceIconUrl(title);
  // Shared by icon and text so that both stand out from the background, which switches with the
  // same flag.
  const color = selected ? Colors.yellow : Colors.black;
  return (
    <PressableOpacity
      aria-pressed={selected}
      onPress={() => onPress(selected)}
      style={touchReach(HEIGHT)}
    >
      <View style={[styles.chip, { backgroundColor: selected ? Colors.darkGrey : Colors.white }]}>
        {icon && <Image source={icon} tintColor={color} style={styles.icon} />}
        <AppText style={[Typography.bodyTwoBold, { color }]}>{title}</AppText>
      </View>
    </PressableOpacity>
  );
}

/**
 * The radius is half the height, 16 of 32, which makes the ends half circles.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    gap: Spacing.ExtraThin,
    paddingHorizontal: Spacing.ExtraLight,
    borderRadius: HEIGHT / 2,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  icon: { width: IconSize.Regular, height: IconSize.Regular },
});
