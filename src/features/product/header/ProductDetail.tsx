import { useAppSelector } from '@zor/common/data/store/hooks';
import { TemplateId } from '@zor/common/domain/product/constants';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { images } from '@zor/common/ui/artwork/images';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { ProductQuantitySelector } from '@zor/common/ui/order/ProductQuantitySelector';
import { generateWebID, testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CoffeeLoyaltyFeatureFlag, CoffeeLoyaltyInfo } from '../../loyalty';
import { GoBackButton } from './GoBackButton';
import type { ProductHeadingProps } from './productHeading';
import { fromPrice, priceStyle, ProductTexts } from './ProductTexts';
import { ResetButton } from './ResetButton';
import { SaveAsFavouriteInputAndModal } from './SaveAsFavouriteInputAndModal';

const isWeb = operatingSystem.name === 'web';

/** The picture at the top of a product screen. */
const ProductImage = memo(function ProductImage({ imageUrl }: { imageUrl?: string }) {
  const { width } = useWindowDimensions();
  const size = isWeb
    ? { aspectRatio: 390 / 328, minHeight: width > 768 ? 328 : 268 }
    : { height: 328 };
  return (
    <View {...generateWebID(operatingSystem.name, 'product-img')}>
      <MenuImage
        priority="high"
        source={imageUrl?.trim() || images.no_image_available_hero}
        style={{ width: '100%', ...size }}
        resizeMode={isWeb ? 'contain' : 'cover'}
        testID="ProductDetailImage"
      />
    </View>
  );
});

/** The member's stamp card, where a hot drink earns stamps. */
function CoffeeStamps() {
  const loyalty = useAppSelector((state) => state.loyalty.coffeeLoyalty);
  if (!loyalty) return null;
  return (
    <CoffeeLoyaltyFeatureFlag>
      <View style={styles.card}>
        <CardSticker>
          <View style={styles.content}>
            <CoffeeLoyaltyInfo useBlackFont loyalty={loyalty} />
          </View>
        </CardSticker>
      </View>
    </CoffeeLoyaltyFeatureFlag>
  );
}

export interface ProductDetailProps extends ProductHeadingProps {
  imageAngleUrl?: string;
  quantity?: number;
  /** None where the product is always taken once. */
  setQuantity?: (quantity: number) => void;
  quantityDisabled?: boolean;
  allergenText?: string;
  onReset?: () => void;
  resetDisabled?: boolean;
}

/** The top of a product screen: what the product is and what has been chosen so far. */
export function ProductDetail({
  imageAngleUrl,
  quantity,
  setQuantity,
  quantityDisabled,
  allergenText,
  onReset,
  resetDisabled = false,
  ...heading
}: ProductDetailProps) {
  const { name, price, hidePrice, category } = heading;
  const hasQuantity = quantity !== undefined && !!setQuantity;
  return (
    <View style={styles.block}>
      <View style={styles.picture}>
        <ProductImage imageUrl={imageAngleUrl} />
        <View style={styles.back}>
          <GoBackButton {...heading} />
        </View>
        {hasQuantity && (
          <View style={styles.quantity}>
            <CardSticker>
              <ProductQuantitySelector
                quantity={quantity}
                setQuantity={setQuantity}
                forceDisable={quantityDisabled}
              />
            </CardSticker>
          </View>
        )}
      </View>
      <View style={[styles.texts, hasQuantity && styles.belowQuantity]}>
        <AppText
          role="heading"
          style={Typography.largeProductTitle}
          {...testId('ProductDetailTitle')}
        >
          {name}
        </AppText>
        {!!allergenText && <AppText style={styles.allergens}>{allergenText}</AppText>}
        {!hidePrice && <AppText style={priceStyle}>{fromPrice(price)}</AppText>}
        <ProductTexts {...heading} textStyle={Typography.body} labelStyle={Typography.bodyBold} />
        {category?.templateId === TemplateId.HotDrinks && <CoffeeStamps />}
        <SaveAsFavouriteInputAndModal {...heading} />
        {onReset && <ResetButton disabled={resetDisabled} onPress={onReset} />}
      </View>
    </View>
  );
}

const QUANTITY_HEIGHT = 48;

const styles = StyleSheet.create({
  block: { borderBottomWidth: 1, borderBottomColor: Colors.lightGrey },
  picture: { zIndex: 1 },
  back: {
    position: 'absolute',
    left: Spacing.Light,
    top: operatingSystem.name === 'web' ? Spacing.Light : Spacing.Thick,
  },
  quantity: {
    position: 'absolute',
    bottom: -QUANTITY_HEIGHT / 2,
    height: QUANTITY_HEIGHT,
    alignSelf: 'center',
  },
  texts: { padding: Spacing.Light },
  belowQuantity: { paddingTop: Spacing.MediumThick },
  allergens: { ...Typography.bodyBold, fontStyle: 'italic' },
  card: { marginTop: Spacing.Light },
  content: { padding: Spacing.Light },
});
