/*
 * Renders the row of tag chips that narrows down the restaurants, scrolling sideways with a fade
 * at either end. The row keeps no selection of its own: it compares each tag with selectedTags and
 * reports taps upwards. A chip changes its look only when the parent passes a new selection.
 */
import type { StoreTag } from '@zor/common/domain/types/restaurant';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { touchReach } from '@zor/common/ui/buttons/touchReach';
import { Gradient } from '@zor/common/ui/content/Gradient';
import { getServiceIconUrl } from '@zor/common/ui/restaurant/serviceIcons';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import type { WheelEvent } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

interface StoreFilterProps {
  storeTags: readonly StoreTag[];
  selectedTags: readonly string[];
  /**
   * The flag is the state before the tap: tapping an unselected chip sends false, and the receiver
   * then has to add the tag.
   */
  onSelectedUpdate: (isSelected: boolean, tag: string) => void;
}

interface StoreFilterTagProps {
  title: string;
  selected: boolean;
  /** Called with whether it was selected. */
  onPress: (isSelected: boolean) => void;
}

/**
 * Used for the chip's height, for its corner radius and for touchReach, so the three stay in step.
 */
const CHIP_HEIGHT = 32;

export function StoreFilterTag({ title, selected, onPress }: StoreFilterTagProps) {
  // The title doubles as the key of the icon. A tag without an icon shows its text alone.
  const icon = getServiceIconUrl(title);
  // One colour for icon and text, chosen against the background below: yellow on dark grey, black
  // on white.
  const color = selected ? Colors.yellow : Colors.black;
  return (
    <PressableOpacity
      aria-pressed={selected}
      onPress={() => onPress(selected)}
      style={touchReach(CHIP_HEIGHT)}
    >
      <View style={[styles.chip, { backgroundColor: selected ? Colors.darkGrey : Colors.white }]}>
        {icon && <Image source={icon} tintColor={color} style={styles.icon} />}
        <AppText style={[Typography.bodyTwoBold, { color }]}>{title}</AppText>
      </View>
    </PressableOpacity>
  );
}

/** A mouse turns its wheel up and down only. */
const followWheel = {
  // Turns the vertical movement into a sideways one: a deltaY of 100 scrolls 100 to the right, a
  // negative one to the left. It is spread into the ScrollView because React Native's types know
  // no onWheel there.
  onWheel: ({ currentTarget, deltaY }: WheelEvent) => currentTarget.scrollBy({ left: deltaY }),
};

/**
 * From solid to clear white. The right edge reuses the same colours with start and end swapped, so
 * both sides are solid at the rim.
 */
const fade = ['rgba(255, 255, 255, 1)', 'rgba(255, 255, 255, 0)'] as const;

/**
 * The tag serves as key, title and reported value, so it must be unique within storeTags.
 */
export function StoreFilter({ storeTags, selectedTags, onSelectedUpdate }: StoreFilterProps) {
  return (
    <View>
      <ScrollView
        {...followWheel}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {storeTags.map(({ tag }) => (
          <StoreFilterTag
            key={tag}
            title={tag}
            selected={selectedTags.includes(tag)}
            onPress={(isSelected) => onSelectedUpdate(isSelected, tag)}
          />
        ))}
      </ScrollView>
      <Gradient colors={fade} start={[0, 0]} end={[1, 0]} style={[styles.fade, { left: 0 }]} />
      <Gradient colors={fade} start={[1, 0]} end={[0, 0]} style={[styles.fade, { right: 0 }]} />
    </View>
  );
}

/**
 * Narrow enough to leave the chips readable; it covers the outermost 12 points on each side.
 */
const FADE_WIDTH = 12;

/**
 * `fade` lets touches through, otherwise the strips would swallow taps and drags at both ends.
 * Half the chip's height as radius, 16 of 32, gives fully round ends.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CHIP_HEIGHT,
    gap: Spacing.ExtraThin,
    paddingHorizontal: Spacing.ExtraLight,
    borderRadius: CHIP_HEIGHT / 2,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  icon: { width: IconSize.Regular, height: IconSize.Regular },
  row: { gap: Spacing.Thin, paddingVertical: Spacing.Thin, paddingHorizontal: Spacing.Light },
  fade: { position: 'absolute', top: 0, bottom: 0, width: FADE_WIDTH, pointerEvents: 'none' },
});
