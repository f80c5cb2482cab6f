/*
 * Shows a category whose products are offered as sizes, with switches for ingredients to leave
 * out. The choice lives in useSimpleCustomisation, which returns the chosen id, quantity, toggles,
 * cart line and their setters. SizeOptions and the switches draw that state and call the setters,
 * and the resulting line goes to ProductSheet to be added or saved. The container supplies the
 * category from the route's params and reports the view.
 */
import { Events } from '@zor/common/analytics/events';
import { EditMode, TestingId } from '@zor/common/domain/product/constants';
import {
  getNutritionalInfo,
  getSimpleCustomisableProductOptions,
} from '@zor/common/domain/product/simpleCustomisation';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuCategory } from '@zor/common/domain/types/menu';
import type { CustomisationToggle } from '@zor/common/domain/types/product';
import { t } from '@zor/common/texts';
import { OnOffSwitch } from '@zor/common/ui/choice/OnOffSwitch';
import { GradientLine } from '@zor/common/ui/content/GradientLine';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { IngredientRow } from '../options/IngredientRow';
import { useCloseProduct, useProductParams } from '../useProductScreen';
import { useViewEvent } from '../useViewEvent';
import { ProductSheet } from './ProductSheet';
import { SizeOptions } from './SizeOptions';
import { useSimpleCustomisation } from './useSimpleCustomisation';

/**
 * onChange gets the toggle's id and the new value, where true keeps the ingredient and false
 * leaves it out.
 */
interface IngredientSwitchesProps {
  toggles: CustomisationToggle[];
  onChange: (id: number, value: boolean) => void;
}

/** The ingredients that can be left out. */
const IngredientSwitches = ({ toggles, onChange }: IngredientSwitchesProps) => (
  <>
    <GradientLine />
    <View {...testId(TestingId.CustomiseToggle)}>
      {toggles.map(({ id, label, value }) => (
        <IngredientRow key={id} name={label}>
          <OnOffSwitch
            label={label}
            value={value}
            onValueChange={(isKept) => onChange(id, isKept)}
            testId="SimpleProductSpiceSwitch"
          />
        </IngredientRow>
      ))}
    </View>
  </>
);

interface SimpleCustomisableProductProps {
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
  // Every mode but adding or modifying a cart line counts as a part, and a part gets no
  // setQuantity and so no selector. A mode newly added to EditMode would fall into this group too.
  const isPart = editMode !== EditMode.ADD_CART_ITEM && editMode !== EditMode.MODIFY_CART_ITEM;
  const options = getSimpleCustomisableProductOptions(category);
  // Undefined as long as productId matches no option, so getNutritionalInfo has to cope with a
  // missing element. An empty result leaves the energy text out of the header.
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
  // The lengths are compared with 0 because a bare length of 0 would itself be rendered, and React
  // Native does not allow raw text in a View. An empty list also leaves out its gradient line. The
  // toggles can change with the size, so the switches may come and go while the sheet is open.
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

export function SimpleCustomisableProductContainer() {
  const { category: record, editMode, cartItem, index } = useProductParams();
  const category: MenuCategory = record;
  // The event's product id and name are those of the category, as the size may not be chosen yet
  // when the page opens.
  useViewEvent(Events.SimpleProduct, {
    product_id: category.id,
    product_name: category.name,
    product_quantity: cartItem?.quantity ?? 1,
    view_mode: editMode,
  });
  // useCloseProduct is a hook called among the props, so this return must be reached on every
  // render.
  return (
    <SimpleCustomisableProduct
      category={category}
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
});
