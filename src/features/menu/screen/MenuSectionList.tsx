import { getTheLowestPriceInCategories } from '@zor/common/domain/menu/menuContent';
import type { FavouriteCartItem } from '@zor/common/domain/types/favourite';
import type { MenuListEntry, MenuListSection } from '@zor/common/domain/types/menuList';
import { t } from '@zor/common/texts';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { memo, useCallback } from 'react';
import {
  SectionList,
  type SectionListRenderItemInfo,
  StyleSheet,
  View,
  type ViewabilityConfig,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FavouriteCardContainer } from '../favourites/FavouriteCardContainer';
import type { MenuRecord } from '../menuRecord';
import { FeaturedItemCarousel } from '../tiles/FeaturedItemCarousel';
import { MenuListItem } from '../tiles/MenuListItem';
import { MenuListItemTile } from '../tiles/MenuListItemTile';
import { FavouritesToggle } from './FavouritesToggle';
import { COLLAPSED_FAVOURITES, FAVOURITES_ID } from './menuSections';
import type { MenuScroll } from './useMenuScroll';

interface MenuRowProps {
  entry: MenuListEntry;
  /** Opens the entry, or for a group the choice of its categories. */
  onPress: (entry: MenuListEntry) => void;
}

const MenuRow = memo(function MenuRow({ entry, onPress }: MenuRowProps) {
  const { combinedCategory, category, multiPart, product } = entry;
  const press = () => onPress(entry);
  return combinedCategory ? (
    <MenuListItemTile
      item={combinedCategory.data[0]}
      substitutionalTitle={combinedCategory.title}
      price={getTheLowestPriceInCategories(combinedCategory.data)}
      noDescription
      onPress={press}
    />
  ) : (
    <MenuListItem category={category} multiPart={multiPart} product={product} onPress={press} />
  );
});

interface MenuSectionListProps {
  menuListData: MenuListSection[];
  featuredItems: MenuRecord[];
  /** One for each entry of the favourites' section. */
  favouriteCartItems: FavouriteCartItem[];
  viewMoreFavourites: boolean;
  toggleViewMoreFavourites: () => void;
  /** Height of what lies over the top of the list. */
  coveredTop: number;
  scrolling: MenuScroll['listProps'];
  onFeaturedItemPress: (item: MenuRecord) => void;
  onEntryPress: (entry: MenuListEntry) => void;
}

const viewabilityConfig: ViewabilityConfig = {
  itemVisiblePercentThreshold: 50,
  // Who taps in the middle of a scroll finds the right tab when coming back.
  minimumViewTime: 0,
};

const keyOf = ({ favourite, combinedCategory, ...entry }: MenuListEntry, position: number) => {
  const record = favourite ?? entry.category ?? entry.multiPart ?? entry.product;
  return [combinedCategory?.title ?? record?.id, position].join('-');
};

const renderHeading = ({ section: { title } }: { section: MenuListSection }) => (
  <AppText role="heading" style={styles.heading} {...testId(`SectionHeading-${title}`)}>
    {title}
  </AppText>
);

/** The whole menu. It can be long, so it is drawn anew only when the menu itself changes. */
export const MenuSectionList = memo(function MenuSectionList({
  menuListData,
  featuredItems,
  favouriteCartItems,
  viewMoreFavourites,
  toggleViewMoreFavourites,
  coveredTop,
  scrolling,
  onFeaturedItemPress,
  onEntryPress,
}: MenuSectionListProps) {
  const { bottom } = useSafeAreaInsets();

  const renderItem = useCallback(
    ({ item, index }: SectionListRenderItemInfo<MenuListEntry, MenuListSection>) => {
      const favourite = item.favourite && favouriteCartItems[index];
      return (
        <View style={styles.row}>
          {favourite ? (
            <FavouriteCardContainer favouriteCartItem={favourite} source="Menu" />
          ) : (
            <MenuRow entry={item} onPress={onEntryPress} />
          )}
        </View>
      );
    },
    [favouriteCartItems, onEntryPress],
  );

  const favouriteCount = favouriteCartItems.length;
  const renderFooter = useCallback(
    ({ section }: { section: MenuListSection }) =>
      section.id === FAVOURITES_ID && favouriteCount > COLLAPSED_FAVOURITES ? (
        <FavouritesToggle
          count={favouriteCount}
          isCollapsed={viewMoreFavourites}
          onPress={toggleViewMoreFavourites}
        />
      ) : null,
    [favouriteCount, viewMoreFavourites, toggleViewMoreFavourites],
  );

  return (
    <SectionList
      {...scrolling}
      {...testId('MenuSectionList')}
      sections={menuListData}
      keyExtractor={keyOf}
      initialNumToRender={100}
      maxToRenderPerBatch={10}
      windowSize={101}
      viewabilityConfig={viewabilityConfig}
      stickySectionHeadersEnabled={false}
      removeClippedSubviews
      keyboardShouldPersistTaps="handled"
      nestedScrollEnabled
      style={styles.list}
      contentContainerStyle={{ paddingTop: coveredTop }}
      ListHeaderComponent={
        featuredItems.length > 0 ? (
          <View {...testId('FeaturedItemsSection')}>
            <AppText role="heading" style={styles.heading}>
              {t('OrderManagement:featuredSectionTitle')}
            </AppText>
            <FeaturedItemCarousel featuredItems={featuredItems} onItemPress={onFeaturedItemPress} />
          </View>
        ) : null
      }
      renderSectionHeader={renderHeading}
      renderItem={renderItem}
      renderSectionFooter={renderFooter}
      ListFooterComponent={<View style={{ height: 30 + bottom }} />}
    />
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { paddingHorizontal: Spacing.Light, paddingBottom: Spacing.Light },
  heading: { ...Typography.titleOne, padding: Spacing.Light },
});
