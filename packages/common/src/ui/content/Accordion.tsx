/*
 * Draws a header that folds and unfolds its children, driven by `expand` alone. A press first
 * arranges the animation, then hands the old `expand` to the caller, whose change brings about the
 * new layout. The children stay mounted while folded, so their state survives: the box is cut to
 * the height of the header, and the content is hidden from screen readers and made inert.
 */
import type { ReactNode } from 'react';
import {
  Image,
  LayoutAnimation,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';

import { icons } from '../artwork/icons';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type AccordionProps<Id> = {
  title: string;
  subTitle?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  /** Handed back when the header is pressed. */
  id?: Id;
  expand: boolean;
  /** Receives `expand` as it was when the header was pressed. */
  onExpandChanged: (id: Id | undefined, expand: boolean) => void;
  children?: ReactNode;
};

/**
 * Used for views that appear as well as for those that go.
 */
const fade = { type: 'linear', property: 'opacity' } as const;
/**
 * Android takes a ready-made preset; the other platforms get a spring of 500 ms with fading
 * content.
 */
const opening = Platform.select({
  android: LayoutAnimation.Presets.easeInEaseOut,
  default: {
    duration: 500,
    create: fade,
    update: { type: 'spring', springDamping: 0.95 },
    delete: fade,
  } as const,
});

export const Accordion = <Id,>({
  title,
  subTitle,
  subTitleStyle,
  id,
  expand,
  onExpandChanged,
  children,
}: AccordionProps<Id>) => {
  // Both the least height of the header and the greatest of the folded box. The two have to agree:
  // a larger limit for the box would let a strip of the children show, a smaller one would cut the
  // header.
  const headerHeight = subTitle ? 96 : 74;
  return (
    <View style={[styles.box, !expand && { maxHeight: headerHeight }]}>
      <Pressable
        role="button"
        aria-expanded={expand}
        {...testId(`${title} AccordionTitle`)}
        onPress={() => {
          // Has to come before the callback, because it applies to the next layout only, the one
          // that the caller's change sets off.
          LayoutAnimation.configureNext(opening);
          onExpandChanged(id, expand);
        }}
        style={[styles.header, { minHeight: headerHeight }]}
      >
        <View style={styles.titles}>
          <AppText style={styles.title}>{title}</AppText>
          {!!subTitle && <AppText style={[styles.subTitle, subTitleStyle]}>{subTitle}</AppText>}
        </View>
        <View style={styles.space} />
        <Image
          source={expand ? icons.icon_chevron_up_small : icons.icon_chevron_down_small}
          style={styles.chevron}
        />
      </Pressable>
      <View aria-hidden={!expand} inert={!expand}>
        {children}
      </View>
    </View>
  );
};

/**
 * `overflow: 'hidden'` does the folding: without it the children would be painted beyond
 * `maxHeight`. `space` takes up the free width and so pushes the chevron to the end, while
 * `titles` may shrink to leave it room.
 */
const styles = StyleSheet.create({
  box: { width: '100%', overflow: 'hidden', backgroundColor: CommonColors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.Light,
    backgroundColor: CommonColors.lightestGrey,
    borderBottomWidth: 1,
    borderBottomColor: CommonColors.lightGrey,
  },
  titles: { flexShrink: 1 },
  title: centredOnLine(CommonTypography.titleTwo),
  subTitle: { ...CommonTypography.bodyTwo, marginTop: Spacing.ExtraThin },
  space: { flexGrow: 1 },
  chevron: { width: IconSize.Medium, height: IconSize.Medium },
});
