/*
 * Lays out a small product's page in a bottom overlay, with picture, header, the caller's
 * controls, quantity and energy note in a scrolling part and the order button below it. The sheet
 * holds no choice: the selector reports through setQuantity, and the caller must answer with a new
 * quantity and a new line. The actions for adding and updating are made here and handed to
 * AddModifyCartItem together with the edit mode.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { type EditMode, MenuTestingId } from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { GradientLine } from '@zor/common/ui/content/GradientLine';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { BottomOverlay } from '@zor/common/ui/modal/BottomOverlay';
import { ProductQuantitySelector } from '@zor/common/ui/order/ProductQuantitySelector';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AddModifyCartItem } from '../adding/AddModifyCartItem';
import { useAddToOrder } from '../adding/useAddToOrder';
import { useUpdateOrder } from '../adding/useUpdateOrder';

/** How much energy a day takes, where the app is set to say so. */
function ProductNutritionalInfoDisclaimer() {
  // Stays undefined while there is no mobileAppConfig, which hides the text.
  const isShown = useAppSelector(
    ({ dashboard }) => dashboard.mobileAppConfig?.showNutritionalInformation,
  );
  // The View is drawn even without the text, so its margins still keep space at the end of the
  // page.
  return (
    <View style={styles.disclaimer}>
      {isShown && (
        <AppText style={styles.disclaimerText}>{t('OrderManagement:nutrionalInfo')}</AppText>
      )}
    </View>
  );
}

interface ProductSheetProps {
  imageUrl?: string;
  /** What stands beside the picture. */
  header: ReactNode;
  /** What can be chosen besides the quantity. */
  children?: ReactNode;
  /**
   * Goes to the selector alone. The line carries its own quantity, so the caller must keep the two
   * in step.
   */
  quantity: number;
  /** None where the product is always taken once. */
  setQuantity?: (quantity: number) => void;
  editMode: EditMode;
  index?: number;
  /** The line to add or save; none while a choice is missing. */
  cartItem?: CartItemModel;
  /**
   * Handed on to AddModifyCartItem; the sheet itself does not show it.
   */
  categoryName?: string;
  onClose: () => void;
}

/** A small product's page, drawn as a sheet over the screen from which it was opened. */
export function ProductSheet({
  imageUrl,
  header,
  children,
  quantity,
  setQuantity,
  editMode,
  index,
  cartItem,
  categoryName,
  onClose,
}: ProductSheetProps) {
  const addToOrder = useAddToOrder({ applyAll: false });
  // The same onClose also closes the overlay, while useAddToOrder is not given it.
  const updateOrder = useUpdateOrder(editMode, onClose);
  // AddModifyCartItem stands outside the ScrollView, so it stays in view while long content
  // scrolls. Without a line, cartItem && [cartItem] passes undefined and not a list with an
  // undefined entry.
  return (
    <View style={styles.sheet} {...testId(MenuTestingId.singleProductModalOverlay)}>
      <BottomOverlay onCloseModal={onClose}>
        <ScrollView bounces={false} style={styles.page}>
          <View style={styles.header}>
            <MenuImage source={imageUrl || images.no_image_available_menu} style={styles.image} />
            <View style={styles.headerTexts}>{header}</View>
          </View>
          {children}
          <GradientLine />
          {setQuantity && (
            <View style={styles.quantity}>
              <CardSticker>
                <ProductQuantitySelector quantity={quantity} setQuantity={setQuantity} />
              </CardSticker>
            </View>
          )}
          <ProductNutritionalInfoDisclaimer />
        </ScrollView>
        <AddModifyCartItem
          index={index}
          editMode={editMode}
          cartItems={cartItem && [cartItem]}
          categoryName={categoryName}
          onAddToOrder={addToOrder}
          onEditOrder={updateOrder}
        />
      </BottomOverlay>
    </View>
  );
}

/**
 * With flexGrow 0 a short page makes a short sheet; with flexShrink 1 a long one gives way and
 * scrolls instead of pushing the button out. The header's texts drop below the picture once there
 * is less than 110 + 140 = 250 plus the gap.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1 },
  page: { flexGrow: 0, flexShrink: 1 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacing.Light,
    padding: Spacing.Light,
  },
  // Below the picture where the page is narrow.
  headerTexts: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 140,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Light,
  },
  image: { width: 110, height: 88 },
  quantity: { alignSelf: 'center', width: 133, marginVertical: Spacing.Regular },
  disclaimer: {
    flexDirection: 'row',
    justifyContent: 'center',
    marginTop: Spacing.Thin,
    marginBottom: Spacing.Light,
    paddingHorizontal: Spacing.Light,
  },
  disclaimerText: { ...Typography.captionOne, textAlign: 'center' },
});
