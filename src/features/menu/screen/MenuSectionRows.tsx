/*
 * Draws one section of the menu: its heading, its entries and, for a long favourites section, the
 * button that folds it. Favourites become cards, while other entries go through MenuRow as a group
 * tile or an ordinary item. Along the way, the frame, the heading and the last row report their
 * layout through measure under names built from the section id, so those names must stay in step
 * with whoever reads them.
 */
import { getTheLowestPriceInCategories } from '@zor/common/domain/menu/menuContent';
import type { FavouriteCartItem } from '@zor/common/domain/types/favourite';
import type { MenuListEntry, MenuListSection } from '@zor/common/domain/types/menuList';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { FavouriteCardContainer } from '../favourites/FavouriteCardContainer';
import { MenuListItem } from '../tiles/MenuListItem';
import { MenuListItemTile } from '../tiles/MenuListItemTile';
import { FavouritesToggle } from './FavouritesToggle';
import { COLLAPSED_FAVOURITES, FAVOURITES_ID } from './menuSections';
import { SectionFrame } from './SectionFrame';
import type { MenuScroll } from './useMenuScroll';

/**
 * MenuSectionList uses it for the featured heading too, so a change here alters both.
 */
export const headingStyle = { ...Typography.titleOne, padding: Spacing.Light };

interface MenuRowProps {
  entry: MenuListEntry;
  /** Opens the entry, or for a group the choice of its categories. */
  onPress: (entry: MenuListEntry) => void;
}

/**
 * Draws again only for another entry or onPress, so onPress should keep its identity between
 * draws.
 */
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

/**
 * The position keeps keys apart when a record appears twice in a section. A group titled Dips at
 * position 3 gives Dips-3; a record with id 201 at position 0 gives 201-0.
 */
const keyOf = ({ favourite, combinedCategory, ...entry }: MenuListEntry, position: number) => {
  const record = favourite ?? entry.category ?? entry.multiPart ?? entry.product;
  return [combinedCategory?.title ?? record?.id, position].join('-');
};

export interface MenuSectionRowsProps {
  section: MenuListSection;
  /** One for each entry of the favourites' section. */
  favouriteCartItems: FavouriteCartItem[];
  /**
   * Reaches the toggle as isCollapsed, so true means that the section is folded.
   */
  viewMoreFavourites: boolean;
  toggleViewMoreFavourites: () => void;
  onEntryPress: (entry: MenuListEntry) => void;
  /**
   * Takes a name and returns the layout handler for it.
   */
  measure: MenuScroll['listProps']['measure'];
}

/** One section of the menu, drawn anew only when it changes itself. */
export const MenuSectionRows = memo(function MenuSectionRows({
  section: { id, title, data },
  favouriteCartItems,
  viewMoreFavourites,
  toggleViewMoreFavourites,
  onEntryPress,
  measure,
}: MenuSectionRowsProps) {
  // With the limit of 2, a third favourite brings the toggle. The frame then gets no content,
  // since folding changes the height without a change of menu.
  const hasToggle = id === FAVOURITES_ID && favouriteCartItems.length > COLLAPSED_FAVOURITES;
  return (
    <SectionFrame content={hasToggle ? undefined : data} onLayout={measure(`${id}`)}>
      <AppText
        role="heading"
        style={headingStyle}
        onLayout={measure(`${id} heading`)}
        {...testId(`SectionHeading-${title}`)}
      >
        {title}
      </AppText>
      {data.map((entry, index) => {
        // Cards are paired with entries by index, so both lists must have the same order. Folding
        // keeps the first entries, which leaves the indexes valid. Without a cart item at that
        // index the entry is drawn as a plain row.
        const favourite = entry.favourite && favouriteCartItems[index];
        // Only one element reports as the last row: the toggle when there is one, else the final
        // entry.
        return (
          <View
            key={keyOf(entry, index)}
            style={styles.row}
            onLayout={
              !hasToggle && index === data.length - 1 ? measure(`${id} last row`) : undefined
            }
          >
            {favourite ? (
              <FavouriteCardContainer favouriteCartItem={favourite} source="Menu" />
            ) : (
              <MenuRow entry={entry} onPress={onEntryPress} />
            )}
          </View>
        );
      })}
      {hasToggle && (
        <View onLayout={measure(`${id} last row`)}>
          <FavouritesToggle
            count={favouriteCartItems.length}
            isCollapsed={viewMoreFavourites}
            onPress={toggleViewMoreFavourites}
          />
        </View>
      )}
    </SectionFrame>
  );
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: Spacing.Light, paddingBottom: Spacing.Light },
});
