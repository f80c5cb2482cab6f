/*
 * Draws an item that is or can become a favourite: picture, name, customisations, heart and a
 * button to add it to the cart. It has two forms: without numberOfExtras the card can grow with
 * its content, with it the height is fixed and the item's name gets one line. The height of a
 * drawn name is measured and fed back through lineCount, which is handed to the lists of
 * customisations, so a card may be drawn again after its first layout. Presses on the icons and
 * the button go to the caller.
 */
import type { FavouriteCartItem } from '@zor/common/domain/types/favourite';
import type { MenuStructure } from '@zor/common/domain/types/menu';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { images } from '@zor/common/ui/artwork/images';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { CAROUSEL_SIZES } from '@zor/common/ui/theme/styles';
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { appIcons } from '../../../assets/icons';
import { FavouriteCustomisationList } from './FavouriteCustomisationList';
import { FavouriteIcon } from './FavouriteIcon';

interface FavouriteCardProps {
  favouriteCartItem: FavouriteCartItem;
  label: string;
  menuStructure?: MenuStructure;
  /** 0 when it cannot be ordered. */
  price: number;
  /**
   * Fills the heart and brings out the rename icon. The heart calls the same onHeartPress either
   * way, so the caller has to tell adding from removing.
   */
  isFavouriteItem: boolean;
  /**
   * Left out, the card may expand; given, even as 0, the card takes its fixed form.
   */
  numberOfExtras?: number;
  onAddToCart: () => void;
  onHeartPress: () => void;
  onRenameTagPress: () => void;
}

/** Lines below a name, by the height of the name: a name of several lines takes their room. */
const linesBelow: Record<number, number | undefined> = { 48: 4, 72: 3 };
/**
 * For a fixed card without vuviItem, whatever height its name is measured at.
 */
const LINES_WITHOUT_MEAL = 6;

export function FavouriteCard({
  favouriteCartItem: { favouriteId, cartItem, vuviItem, imageTopDownUrl },
  label,
  menuStructure,
  price,
  isFavouriteItem,
  numberOfExtras,
  onAddToCart,
  onHeartPress,
  onRenameTagPress,
}: FavouriteCardProps) {
  const expandable = numberOfExtras === undefined;
  // The line count until a name is measured, and for heights that linesBelow does not list: 5 for
  // an expandable card with a single item, 2 when the card is fixed or vuviItem needs room as
  // well.
  const fewest = expandable && !vuviItem ? 5 : 2;
  const [lineCount, setLineCount] = useState(fewest);
  // Heights may be fractions, so 48.4 is cut to 48 and gives 4 lines, while 24 is not in the table
  // and gives fewest. Both names report here, and the one laid out last sets the count.
  const measureName = ({ nativeEvent }: LayoutChangeEvent) =>
    setLineCount(linesBelow[Math.trunc(nativeEvent.layout.height)] ?? fewest);
  // Ends in favouriteId so that the same element differs from card to card: Button on favourite 12
  // becomes FavouriteButton-12.
  const idOf = (element: string) => `Favourite${element}-${favouriteId}`;
  const list = { menuStructure, expandable };

  // A price of 0 disables the button and changes its text. The picture is left out when cartItem
  // has parts, and without an imageTopDownUrl the no-image picture is shown. A quantity above 1
  // goes before the label, as in "2 x Wrap".
  return (
    <CardSticker>
      <View style={[styles.card, expandable ? roomy : styles.fixed]} {...testId(idOf('Item'))}>
        <View style={styles.content}>
          {!cartItem.parts?.length && (
            <MenuImage
              source={imageTopDownUrl || images.no_image_available_menu}
              style={styles.image}
              {...testId(idOf('Image'))}
            />
          )}
          <View style={styles.texts}>
            <View style={styles.heading}>
              <AppText
                numberOfLines={expandable ? 3 : 1}
                style={styles.name}
                onLayout={measureName}
                {...testId(idOf('Heading'))}
              >
                {cartItem.quantity > 1 ? `${cartItem.quantity} x ${label}` : label}
              </AppText>
              {isFavouriteItem && (
                <FavouriteIcon
                  icon={appIcons.icon_rename_tag}
                  id={idOf('RenameTag')}
                  label={t('Favourite:renameTitle')}
                  onPress={onRenameTagPress}
                />
              )}
              <FavouriteIcon
                icon={isFavouriteItem ? icons.icon_like_filled : icons.icon_like}
                id={idOf('Icon')}
                onPress={onHeartPress}
              />
            </View>
            <FavouriteCustomisationList
              {...list}
              cartItem={cartItem}
              numberOfExtras={vuviItem || expandable ? lineCount : LINES_WITHOUT_MEAL}
            />
            {vuviItem && (
              <>
                <AppText
                  numberOfLines={3}
                  style={styles.mealName}
                  onLayout={measureName}
                  {...testId(idOf('HeadingVuvi'))}
                >
                  {vuviItem.name}
                </AppText>
                <FavouriteCustomisationList
                  {...list}
                  cartItem={vuviItem}
                  numberOfExtras={lineCount}
                />
              </>
            )}
          </View>
        </View>
        <SecondaryButton
          buttonName={t(price ? 'Favourite:addToOrder' : 'Favourite:itemUnavailable')}
          price={price}
          disable={!price}
          testId={idOf('Button')}
          onClick={onAddToCart}
        />
      </View>
    </CardSticker>
  );
}

/**
 * The content takes the spare height, which keeps the button at the foot, and it shrinks with its
 * overflow cut, so a long list does not push the button out of a fixed card. The minWidth of 0
 * lets a long name give way to the icons beside it.
 */
const styles = StyleSheet.create({
  card: { gap: Spacing.ExtraLight, padding: Spacing.Thin },
  fixed: { height: CAROUSEL_SIZES.STANDARD },
  atLeast: { minHeight: CAROUSEL_SIZES.STANDARD },
  content: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    flexGrow: 1,
    flexShrink: 1,
    overflow: 'hidden',
    gap: Spacing.Thin,
  },
  image: { width: 110, height: 88 },
  texts: { flex: 1 },
  heading: { flexDirection: 'row', gap: Spacing.ExtraThin },
  name: { ...Typography.smallProductTitle, flex: 1, minWidth: 0 },
  mealName: { ...Typography.smallProductTitle, fontSize: Typography.headline.fontSize },
});

/**
 * False anywhere but on the web, which a style array skips, so an expandable card there is as high
 * as its content. It reads styles while the module loads and so must stay below it.
 */
const roomy = operatingSystem.name === 'web' && styles.atLeast;
