/*
 * Draws one choice for a part of a bundle as a pressable row with picture, title, size and
 * surcharge. The entry may be a category or a product, and `describe` brings both into one shape
 * before anything is drawn. The surcharge is measured against the cheapest price that the caller
 * passes in, so a row needs no knowledge of its neighbours.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { getProductSizeAndTitle } from '../../domain/menu/menuContent';
import type { MenuCategory, MenuProduct } from '../../domain/types/menu';
import { images } from '../artwork/images';
import { CardSticker } from '../content/CardSticker';
import { MenuImage } from '../content/MenuImage';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { BorderRadius, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type MultipartEntry = MenuCategory | MenuProduct;

/** Only categories carry a template, though it may be empty. */
export const isCategory = (entry: MultipartEntry): entry is MenuCategory => 'templateId' in entry;

export type MultipartOptionProps = {
  entry: MultipartEntry;
  /**
   * Has to be the lowest price of the list the entry comes from: the difference is printed behind
   * a fixed plus sign.
   */
  cheapestPrice: number;
  onPress: () => void;
};

/**
 * A category gives its name and no size, and costs nothing extra at this point. A product gets
 * title and size from its menu content.
 */
const describe = (entry: MultipartEntry, cheapestPrice: number) => {
  if (isCategory(entry)) return { title: entry.name, surcharge: 0 };
  // A missing price or a price of 0 means no surcharge, rather than a negative one. With a
  // cheapest price of 10, a product at 12.5 gives 2.5, shown as "+ $2.50".
  const surcharge = entry.price ? entry.price - cheapestPrice : 0;
  return { ...getProductSizeAndTitle(entry), surcharge };
};

/**
 * Size and surcharge take no room when they are empty or 0, so the cheapest product shows no price
 * at all.
 */
export const MultipartOption = ({ entry, cheapestPrice, onPress }: MultipartOptionProps) => {
  const { title, size, surcharge } = describe(entry, cheapestPrice);
  return (
    <CardSticker>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed, hovered }) => [styles.row, (pressed || hovered) && styles.touched]}
      >
        <MenuImage
          source={entry.imageTopDownUrl || images.no_image_available_menu}
          resizeMode="cover"
          style={styles.image}
        />
        <View style={styles.textsAndPrice}>
          <View style={styles.texts}>
            <AppText style={styles.title}>{title}</AppText>
            {!!size && <AppText style={CommonTypography.captionOne}>{size}</AppText>}
          </View>
          {surcharge !== 0 && (
            <AppText style={CommonTypography.captionOne}>{`+ $${surcharge.toFixed(2)}`}</AppText>
          )}
        </View>
      </Pressable>
    </CardSticker>
  );
};

/**
 * The text block and the texts inside it both start from a width of 112 and may wrap, which lets
 * the price drop below the title before the title gets too narrow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.Light,
    rowGap: Spacing.Thin,
    padding: Spacing.Thin,
    paddingRight: Spacing.Light,
    backgroundColor: CommonColors.white,
  },
  touched: { backgroundColor: CommonColors.lightestGrey },
  image: { width: 110, height: 88, borderRadius: BorderRadius.Medium },
  // On a narrow page the picture stands above, and the price below: no word is broken.
  textsAndPrice: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 112,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.Light,
  },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 112 },
  title: { ...centredOnLine(CommonTypography.smallProductTitle), textTransform: 'uppercase' },
});
