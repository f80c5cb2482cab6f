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

const detailsOf = ({ size, nutritionalInfo }: CustomisationElement) =>
  [size, nutritionalInfo && `${nutritionalInfo}${t('OrderManagement:energyUnit')}`]
    .filter(Boolean)
    .join(' | ');

type OptionContentProps = Pick<
  CustomisationElement,
  'name' | 'description' | 'price' | 'imageTopDownUrl' | 'withoutImage'
> & { details: string };

/** Stays as it is while other choices are made, though each of them makes all options anew. */
const OptionContent = memo(function OptionContent({
  name,
  description,
  details,
  price,
  imageTopDownUrl,
  withoutImage,
}: OptionContentProps) {
  const picture: ImageSourcePropType | string = imageTopDownUrl || images.no_image_available_menu;
  return (
    <>
      {!withoutImage && <MenuImage source={picture} resizeMode="cover" style={styles.picture} />}
      <View style={styles.texts}>
        <AppText style={CommonTypography.bodyBold}>{name.trim()}</AppText>
        {!!description && <AppText style={CommonTypography.captionTwo}>{description}</AppText>}
        {!!details && <AppText style={CommonTypography.captionOne}>{details}</AppText>}
      </View>
      {!!price && (
        <AppText style={CommonTypography.captionOne}>{`+ ${getFormattedPrice(price)}`}</AppText>
      )}
    </>
  );
});

/** A choice with its picture, size, energy and surcharge. */
export const Option = ({ data, children, ...viewProps }: OptionProps) => {
  const { name, description, price, imageTopDownUrl, withoutImage } = data;
  return (
    <View {...viewProps} style={styles.row}>
      <OptionContent
        {...{ name, description, price, imageTopDownUrl, withoutImage }}
        details={detailsOf(data)}
      />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Thin,
    paddingLeft: Spacing.Light,
  },
  picture: {
    width: 76,
    height: 76,
    marginVertical: Spacing.Thin,
    borderRadius: BorderRadius.Medium,
  },
  texts: { flex: 1, paddingVertical: Spacing.Thin },
});
