import { useFocusEffect } from '@react-navigation/native';
import type { MenuListSection } from '@zor/common/domain/types/menuList';
import { t } from '@zor/common/texts';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { memo, startTransition, useCallback, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { MenuRecord } from '../menuRecord';
import { FeaturedItemCarousel } from '../tiles/FeaturedItemCarousel';
import { headingStyle, MenuSectionRows, type MenuSectionRowsProps } from './MenuSectionRows';
import type { MenuScroll } from './useMenuScroll';

/** They fill the page of a phone; the others follow at once. */
const FIRST_ROWS = 6;
/** Drawing more at a time takes less in all, but taps wait longer. */
const ROWS_PER_BATCH = 100;

const countRows = (sections: MenuListSection[]) =>
  sections.reduce((sum, { data }) => sum + data.length, 0);

/** The first rows at once, then the others as soon as there is no tap to answer. */
function useDrawnSections(sections: MenuListSection[]) {
  const [rowCount, setRowCount] = useState(FIRST_ROWS);
  const isWhole = rowCount >= countRows(sections);
  // Not on a covered page: React would show a page that is still loading only after all rows.
  useFocusEffect(
    useCallback(() => {
      if (!isWhole) startTransition(() => setRowCount(rowCount + ROWS_PER_BATCH));
    }, [isWhole, rowCount]),
  );
  const drawn = useMemo(
    () =>
      sections.flatMap((section, position) => {
        const left = rowCount - countRows(sections.slice(0, position));
        if (left <= 0) return [];
        return left < section.data.length
          ? { ...section, data: section.data.slice(0, left) }
          : section;
      }),
    [sections, rowCount],
  );
  return { drawn, isWhole };
}

interface MenuSectionListProps extends Omit<MenuSectionRowsProps, 'section' | 'measure'> {
  menuListData: MenuListSection[];
  featuredItems: MenuRecord[];
  /** Height of what lies over the top of the list. */
  coveredTop: number;
  scrolling: MenuScroll['listProps'];
  onFeaturedItemPress: (item: MenuRecord) => void;
}

/** The whole menu. It can be long, so it is drawn anew only when the menu itself changes. */
export const MenuSectionList = memo(function MenuSectionList({
  menuListData,
  featuredItems,
  coveredTop,
  scrolling: { measure, ...scrolling },
  onFeaturedItemPress,
  ...rows
}: MenuSectionListProps) {
  const { bottom } = useSafeAreaInsets();
  const { drawn, isWhole } = useDrawnSections(menuListData);
  return (
    <ScrollView
      {...scrolling}
      {...testId('MenuSectionList')}
      // Who taps in the middle of a scroll finds the right tab when coming back.
      scrollEventThrottle={16}
      removeClippedSubviews
      keyboardShouldPersistTaps="handled"
      nestedScrollEnabled
      style={styles.list}
      onLayout={measure('list')}
      contentContainerStyle={{ paddingTop: coveredTop }}
    >
      <View onLayout={measure('featured')}>
        {featuredItems.length > 0 && (
          <View {...testId('FeaturedItemsSection')}>
            <AppText role="heading" style={headingStyle}>
              {t('OrderManagement:featuredSectionTitle')}
            </AppText>
            <FeaturedItemCarousel featuredItems={featuredItems} onItemPress={onFeaturedItemPress} />
          </View>
        )}
      </View>
      {drawn.map((section) => (
        <MenuSectionRows {...rows} key={section.id} section={section} measure={measure} />
      ))}
      {isWhole && <View style={{ height: 30 + bottom }} onLayout={measure('end')} />}
    </ScrollView>
  );
});

const styles = StyleSheet.create({ list: { flex: 1 } });
