/*
 * Draws the content of a choice: picture, texts, surcharge and whatever the caller adds at the
 * right end. `Option` takes plain values out of `data` and hands them to a memoised picture and
 * memoised texts. A new `data` object with the same values therefore leaves both of them undrawn.
 */
import { memo, type ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View, type ViewProps } from 'react-native';

import { getFormattedPrice } from '../../domain/format/prices';
import type { CustomisationElement } from '../../domain/types/product';
import { t } from '../../texts';
import { images } from '../artwork/images';
import { MenuImage } from '../content/MenuImage';
import { AppText } from '../text/AppText';
import { BorderRadius, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type OptionProps = ViewProps & {
  data: CustomisationElement;
  /** At the right end. */
  children?: ReactNode;
};

/**
 * Joins only what is there: a size 'Large' and an energy of 139 give 'Large | 139' and the unit.
 * One of them alone gets no separator, and with neither the result is an empty string, which hides
 * the line.
 */
const detailsOf = ({ size, nutritionalInfo }: CustomisationElement) =>
  [size, nutritionalInfo && `${nutritionalInfo}${t('OrderManagement:energyUnit')}`]
    .filter(Boolean)
    .join(' | ');

// These stay as they are while other choices are made, though each of them makes all options anew.

const Picture = memo(function Picture({ url }: { url?: string }) {
  // `||` and not `??`, so an empty address also falls back to the placeholder picture.
  const picture: ImageSourcePropType | string = url || images.no_image_available_menu;
  return <MenuImage source={picture} resizeMode="cover" style={styles.picture} />;
});

/**
 * `details` comes as finished text because `memo` compares strings by value, while an element
 * object made anew would always count as changed.
 */
type OptionTextsProps = Pick<CustomisationElement, 'name' | 'description' | 'price'> & {
  details: string;
};

const OptionTexts = memo(function OptionTexts({
  name,
  description,
  details,
  price,
}: OptionTextsProps) {
  // The `!!` turns a price of 0 into false, which draws nothing. A bare 0 would be drawn as text
  // directly inside a `View`, which React Native does not allow.
  return (
    <View style={styles.textsAndPrice}>
      <View style={styles.texts}>
        <AppText style={CommonTypography.bodyBold}>{name.trim()}</AppText>
        {!!description && <AppText style={CommonTypography.captionTwo}>{description}</AppText>}
        {!!details && <AppText style={CommonTypography.captionOne}>{details}</AppText>}
      </View>
      {!!price && (
        <AppText style={CommonTypography.captionOne}>{`+ ${getFormattedPrice(price)}`}</AppText>
      )}
    </View>
  );
});

/** A choice with its picture, size, energy and surcharge. */
export const Option = ({ data, children, ...viewProps }: OptionProps) => {
  // `withoutImage` leaves the picture out altogether; an element that merely has no address gets
  // the placeholder.
  const { name, description, price, imageTopDownUrl, withoutImage } = data;
  // `style` follows the spread props, so the row layout replaces a style passed by the caller.
  return (
    <View {...viewProps} style={styles.row}>
      {!withoutImage && <Picture url={imageTopDownUrl} />}
      <View style={styles.main}>
        <OptionTexts {...{ name, description, price }} details={detailsOf(data)} />
        {children}
      </View>
    </View>
  );
};

/**
 * `main` moves below the picture once the row cannot hold the left padding, the 76 of the picture,
 * the gap and the 136 of its own basis. The texts and the price part in the same way, from a basis
 * of 80.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.Thin,
    paddingLeft: Spacing.Light,
  },
  picture: {
    width: 76,
    height: 76,
    marginVertical: Spacing.Thin,
    borderRadius: BorderRadius.Medium,
  },
  // On a narrow page the picture stands above, and the price below: no word is broken.
  main: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 136,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: Spacing.Thin,
  },
  textsAndPrice: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.Thin,
  },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 80, paddingVertical: Spacing.Thin },
});
