/*
 * Draws an option from left to right as a picture, a column of texts and a price. The column takes
 * the free width, so the price ends up at the right edge. Only the name is required; an absent
 * detail or price leaves no empty text behind.
 */
import type { CustomisationElement } from '@zor/common/domain/types/product';
import { images } from '@zor/common/ui/artwork/images';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

/**
 * The details also serve as React keys, so no two lines of one row may have the same text.
 */
export interface OptionRowProps {
  /**
   * withoutImage drops the picture altogether, while a missing or empty imageTopDownUrl still
   * shows a substitute picture, which keeps the texts in line with those of other rows.
   */
  element: Pick<CustomisationElement, 'name' | 'imageTopDownUrl' | 'withoutImage'>;
  /** Smaller lines under the name; empty ones are left out. */
  details?: (string | undefined)[];
  /**
   * Finished text, as extraPrice builds it: 0.5 becomes "+ $0.50", while 0 gives undefined and
   * nothing is drawn.
   */
  price?: string;
}

/** What can be chosen, with its picture and price; whoever shows it makes it pressable. */
export const OptionRow = ({
  element: { name, imageTopDownUrl, withoutImage },
  details = [],
  price,
}: OptionRowProps) => (
  <View style={styles.row}>
    {!withoutImage && (
      <MenuImage source={imageTopDownUrl || images.no_image_available_menu} style={styles.image} />
    )}
    <View style={styles.texts}>
      <AppText style={Typography.headline}>{name.trim()}</AppText>
      {details.map(
        (detail) =>
          !!detail && (
            <AppText key={detail} style={Typography.captionOne}>
              {detail}
            </AppText>
          ),
      )}
    </View>
    {!!price && <AppText style={styles.price}>{price}</AppText>}
  </View>
);

/**
 * A picture of 76 is already higher than the minimum of 64, so minHeight matters only for rows
 * without one.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Light,
    paddingLeft: Spacing.Light,
    paddingVertical: Spacing.Thin,
  },
  image: { width: 76, height: 76 },
  texts: { flex: 1, gap: Spacing.Narrow },
  price: { ...Typography.bodyBold, textAlign: 'right' },
});
