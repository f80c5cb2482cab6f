import { getBundleCartItem } from '@zor/common/domain/cart/bundleAndTacoItems';
import type { EditMode } from '@zor/common/domain/product/constants';
import type { CartItemParts } from '@zor/common/domain/types/cart';
import type { MultiPart, MultiPartSection } from '@zor/common/domain/types/menu';
import { t } from '@zor/common/texts';
import { useState } from 'react';

import { AddModifyCartItem } from '../adding/AddModifyCartItem';
import { useAddToOrder } from '../adding/useAddToOrder';
import { useUpdateOrder } from '../adding/useUpdateOrder';
import { withPriceOfParts } from '../meal/mealPrice';
import { ProductPage } from '../page/ProductPage';
import { copiesForOtherParts } from '../parts/applyToAll';
import { PartsHeading } from '../parts/PartsHeading';
import { PartSelection } from './PartSelection';
import { ProductMultiPartSectionItem } from './ProductMultiPartSectionItem';
import { type PartChoiceHandlers, usePartChoice } from './usePartChoice';

export interface ProductBundleProps extends PartChoiceHandlers {
  bundle: MultiPart;
  /** The parts chosen so far, by their places. */
  bundleItem: CartItemParts;
  editMode: EditMode;
  /** How many of the edited line there are. */
  quantity?: number;
  index?: number;
  handleResetBundleItem: (index: number) => void;
  goBack: () => void;
}

export function ProductBundle({
  bundle,
  bundleItem,
  editMode,
  quantity = 1,
  index,
  handleResetBundleItem,
  goBack,
  ...handlers
}: ProductBundleProps) {
  const { handleUpdateBundleItem } = handlers;
  const { name, price, description, imageAngleUrl, multiPartSection: parts } = bundle;
  const { pressPart, list } = usePartChoice(parts, bundleItem, handlers);
  const [applyAll, setApplyAll] = useState(false);
  const addToOrder = useAddToOrder({ applyAll });
  const updateOrder = useUpdateOrder(editMode, goBack);
  const cartItems = getBundleCartItem(bundleItem, parts.length, bundle, quantity)?.map(
    withPriceOfParts,
  );

  const rowOf = (section: MultiPartSection, part: number) => {
    const copies = copiesForOtherParts(bundle, bundleItem, part);
    const copyToOthers = () => {
      copies.forEach((copy) => handleUpdateBundleItem(copy.cartItem, copy.index));
      setApplyAll(true);
    };
    return (
      <ProductMultiPartSectionItem
        multiPartSection={section}
        multiPartSectionItem={bundleItem[part]}
        onPress={() => pressPart(part)}
        onReset={() => handleResetBundleItem(part)}
        updateItem={(item) => handleUpdateBundleItem(item, part)}
        handleOnApplyAll={copies.length > 0 ? copyToOthers : undefined}
      />
    );
  };
  const heading = (
    <PartsHeading title={t('OrderManagement:bundleMultipartCustomizeSectionTitle')} />
  );
  return (
    <>
      <ProductPage
        header={{
          name,
          price,
          customizationText: description,
          imageAngleUrl,
          editMode,
          cartItems,
          onGoBack: goBack,
          onReset: () => parts.forEach((_, part) => handleResetBundleItem(part)),
          resetDisabled: !Object.values(bundleItem).some(Boolean),
        }}
        rows={[
          { id: 'heading', content: heading },
          ...parts.map((section, part) => ({
            id: `${section.name}${part}`,
            content: rowOf(section, part),
          })),
        ]}
      >
        <AddModifyCartItem
          index={index}
          editMode={editMode}
          cartItems={cartItems}
          categoryName={name}
          onAddToOrder={addToOrder}
          onEditOrder={updateOrder}
        />
      </ProductPage>
      <PartSelection {...list} />
    </>
  );
}
