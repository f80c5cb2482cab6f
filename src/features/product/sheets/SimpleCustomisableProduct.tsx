import { EditMode } from '@zor/common/domain/product/constants';
import {
  getNutritionalInfo,
  getSimpleCustomisableProductOptions,
} from '@zor/common/domain/product/simpleCustomisation';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuCategory } from '@zor/common/domain/types/menu';
import { t } from '@zor/common/texts';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { IngredientSwitches } from './IngredientSwitches';
import { ProductSheet } from './ProductSheet';
import { SizeOptions } from './SizeOptions';
import { useSimpleCustomisation } from './useSimpleCustomisation';

export interface SimpleCustomisableProductProps {
  category: MenuCategory;
  cartItem?: CartItemModel;
  index?: number;
  editMode: EditMode;
  onClose: () => void;
}

export function SimpleCustomisableProduct({
  category,
  cartItem,
  index,
  editMode,
  onClose,
}: SimpleCustomisableProductProps) {
  const { quantity, setQuantity, productId, selectProduct, toggles, setToggle, line } =
    useSimpleCustomisation(category, editMode, cartItem);
  const isPart = editMode !== EditMode.ADD_CART_ITEM && editMode !== EditMode.MODIFY_CART_ITEM;
  const options = getSimpleCustomisableProductOptions(category);
  const selected = options.find(({ element }) => element.id === productId);
  const energy = getNutritionalInfo(options, selected?.element);

  const header = (
    <View style={styles.texts}>
      <AppText role="heading" style={styles.title} {...testId('SimpleProductTitle')}>
        {category.name}
      </AppText>
      {!!energy && (
        <AppText style={Typography.captionOne} {...testId('ProductNutritionalInfo')}>
          {energy + t('OrderManagement:energyUnit')}
        </AppText>
      )}
    </View>
  );
  return (
    <ProductSheet
      imageUrl={category.imageTopDownUrl}
      header={header}
      quantity={quantity}
      setQuantity={isPart ? undefined : setQuantity}
      editMode={editMode}
      index={index}
      cartItem={line}
      categoryName={category.name}
      onClose={onClose}
    >
      {options.length > 0 && (
        <SizeOptions options={options} selectedId={productId} onSelect={selectProduct} />
      )}
      {toggles.length > 0 && <IngredientSwitches toggles={toggles} onChange={setToggle} />}
    </ProductSheet>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1 },
  title: { ...Typography.smallProductTitle, marginBottom: Spacing.ExtraThin },
});
