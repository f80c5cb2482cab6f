/*
 * Draws the section names as a row of tabs and scrolls the row so that the active tab comes to the
 * left. Each tab reports its width, the widths before the active tab add up to the scroll
 * position, and an effect moves the strip when that sum changes. A press only passes on the tab's
 * position; the highlight follows activeTab in the store.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { memo, useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';

/**
 * Names serve as keys for the tabs and for their widths, so they must be distinct. The position
 * handed back is the index in tabNames.
 */
interface TabMenuProps {
  tabNames: string[];
  scrollToSelectedMenuSection: (position: number) => void;
}

/** The menu's sections as a strip that keeps the active one in sight. */
export const TabMenu = memo(function TabMenu({
  tabNames,
  scrollToSelectedMenuSection,
}: TabMenuProps) {
  // Read here: the rest of the menu need not be drawn for another tab.
  const activeTab = useAppSelector((state) => state.menu.activeTab);
  const strip = useRef<ScrollView>(null);
  // Browsers tell when a tab changes its width, not when it moves.
  const [widths, setWidths] = useState<Record<string, number | undefined>>({});
  // With widths 80, 100 and 60 and the third tab active, this is 180. A tab not measured yet
  // counts as 0, and its layout event corrects the sum. An active tab that is not in the list
  // gives index -1; the lower limit of 0 turns that into an empty slice instead of one that drops
  // only the last tab.
  const left = tabNames
    .slice(0, Math.max(0, tabNames.indexOf(activeTab ?? '')))
    .reduce((sum, name) => sum + (widths[name] ?? 0), 0);
  // Runs only when the sum changes, so a customer's own scrolling of the strip is left alone until
  // then.
  useEffect(() => strip.current?.scrollTo({ x: left }), [left]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
      {...testId('TabMenu')}
    >
      {tabNames.map((name, position) => {
        const isActive = name === activeTab;
        return (
          <Pressable
            key={name}
            role="tab"
            aria-selected={isActive}
            onPress={() => scrollToSelectedMenuSection(position)}
            onLayout={({ nativeEvent: { layout } }) =>
              setWidths((known) => ({ ...known, [name]: layout.width }))
            }
            style={[styles.tab, isActive && styles.activeTab]}
            {...testId(`${isActive ? 'ActiveTab' : 'Tab'}-${name}`)}
          >
            <AppText style={[styles.name, isActive && styles.activeName]}>{name}</AppText>
          </Pressable>
        );
      })}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginTop: Spacing.Thin },
  tabs: { paddingLeft: Spacing.Light, paddingRight: Spacing.ExtraLight },
  tab: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: Spacing.ExtraLight,
    borderRadius: BorderRadius.Medium,
  },
  activeTab: { backgroundColor: Colors.black },
  name: Typography.titleThree,
  activeName: { color: Colors.yellow },
});
