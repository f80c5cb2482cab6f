/*
 * Shows a product of which only the quantity can be chosen. The container reads the route's
 * params, reports the view and hands the product on; the component keeps the quantity, has
 * plainLine build a cart line from both on each render, and gives it to ProductSheet to add or
 * save. For a product without a finite price there is no line, and the header then shows no price.
 */
import { Events } from '@zor/common/analytics/events';
import { getProductSizeAndTitle } from '@zor/common/domain/menu/menuContent';
import { EditMode } from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuProduct } from '@zor/common/domain/types/menu';
import { t } from '@zor/common/texts';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { plainLine } from '../parts/plainLine';
import { useCloseProduct, useProductParams } from '../useProductScreen';
import { useViewEvent } from '../useViewEvent';
import { ProductSheet } from './ProductSheet';

interface NonCustomisableProductProps {
  product: MenuProduct;
  title?: string;
  size?: string;
  /**
   * Gives only the starting quantity; the line's other fields are built again from product.
   */
  cartItem?: CartItemModel;
  index?: number;
  editMode?: EditMode;
  onClose: () => void;
}

export function NonCustomisableProduct({
  product,
  title,
  size,
  cartItem,
  index,
  editMode = EditMode.ADD_CART_ITEM,
  onClose,
}: NonCustomisableProductProps) {
  // Read on the first render alone: 3 for a line of three, 1 where there is no line. A later
  // cartItem changes nothing until the page is mounted anew, as freshForEachProduct does for new
  // params.
  const [quantity, setQuantity] = useState(cartItem?.quantity ?? 1);
  const { allergenInfo, nutritionalInfo } = product;
  const line = plainLine(product, quantity);

  // The price here is for one piece: two at 4.50 still read $4.50, while the line's price is 9.
  // The bar is drawn only between a size and an energy value that are both there.
  const header = (
    <>
      <View style={styles.texts}>
        <AppText role="heading" style={styles.title} {...testId('NonCustomisableProductTitle')}>
          {title}
        </AppText>
        {!!allergenInfo && <AppText style={styles.allergens}>{allergenInfo}</AppText>}
        <AppText style={Typography.captionOne}>
          {!!size && <AppText {...testId('NonCustomisableProductSize')}>{size}</AppText>}
          {!!size && !!nutritionalInfo && ' | '}
          {!!nutritionalInfo && (
            <AppText {...testId('NonCustomisableProductNutritionalInfo')}>
              {nutritionalInfo + t('OrderManagement:energyUnit')}
            </AppText>
          )}
        </AppText>
      </View>
      {line && (
        <AppText style={Typography.headline} {...testId('NonCustomisableProductTotalPrice')}>
          {`$${line.unitPrice.toFixed(2)}`}
        </AppText>
      )}
    </>
  );
  return (
    <ProductSheet
      imageUrl={product.imageAngleUrl}
      header={header}
      quantity={quantity}
      setQuantity={setQuantity}
      editMode={editMode}
      index={index}
      cartItem={line}
      onClose={onClose}
    />
  );
}

export function NonCustomisableProductContainer() {
  const { product: record, editMode, cartItem, index } = useProductParams();
  // A cast without a check at run time, so this route has to be opened with a full menu product.
  const product = record as MenuProduct;
  // Reports the quantity at opening, not what is chosen in the sheet afterwards.
  useViewEvent(Events.SimpleProduct, {
    product_id: product.id,
    product_name: product.name,
    product_quantity: cartItem?.quantity ?? 1,
    view_mode: editMode,
  });
  return (
    <NonCustomisableProduct
      {...getProductSizeAndTitle(product)}
      product={product}
      cartItem={cartItem}
      index={index}
      editMode={editMode}
      onClose={useCloseProduct()}
    />
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1 },
  title: { ...Typography.smallProductTitle, marginBottom: Spacing.ExtraThin },
  allergens: { ...Typography.bodyTwoBold, fontStyle: 'italic' },
});
