/*
 * Renders the screen on which a bundle is put together, one row for each part, with the order
 * button and the selection list beside them. The chosen parts live in the store's cart.bundleItem,
 * keyed by position; the container reads them and turns updates, resets and template openings into
 * dispatches and navigation. ProductBundle derives the cart items from those parts on each render,
 * so a changed part reaches the header and the button together. Presses on a row go through
 * usePartChoice, which takes a product at once, opens the list or opens a template.
 */
import { Events } from '@zor/common/analytics/events';
import { cartActions } from '@zor/common/data/cart/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { getBundleCartItem } from '@zor/common/domain/cart/bundleAndTacoItems';
import { EditMode } from '@zor/common/domain/product/constants';
import type { CartItemParts } from '@zor/common/domain/types/cart';
import type { MultiPart, MultiPartSection } from '@zor/common/domain/types/menu';
import { t } from '@zor/common/texts';
import { useState } from 'react';

import { useTemplate } from '../../menu';
import { AddModifyCartItem } from '../adding/AddModifyCartItem';
import { useAddToOrder } from '../adding/useAddToOrder';
import { useUpdateOrder } from '../adding/useUpdateOrder';
import { withPriceOfParts } from '../meal/mealParts';
import { ProductPage } from '../page/ProductPage';
import { copiesForOtherParts } from '../parts/applyToAll';
import { PartsHeading } from '../parts/PartsHeading';
import { useCloseProduct, useProductParams } from '../useProductScreen';
import { useViewEvent } from '../useViewEvent';
import { PartSelection } from './PartSelection';
import { ProductMultiPartSectionItem } from './ProductMultiPartSectionItem';
import { type PartChoiceHandlers, usePartChoice } from './usePartChoice';

/**
 * The two handlers inherited from PartChoiceHandlers fill a part or open its template. All the
 * indexes they take are positions in bundle.multiPartSection, while the index field below is the
 * one handed to the order button.
 */
interface ProductBundleProps extends PartChoiceHandlers {
  bundle: MultiPart;
  /** The parts chosen so far, by their places. */
  bundleItem: CartItemParts;
  editMode: EditMode;
  /** How many of the edited line there are. */
  quantity?: number;
  index?: number;
  /**
   * Empties one place; the other parts keep their items.
   */
  handleResetBundleItem: (index: number) => void;
  goBack: () => void;
}

/**
 * A new bundle has no edited line, so quantity falls back to 1.
 */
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
  // The hook gets the same handlers as the rows, so items picked from the list and items changed
  // on a card end up in the same place.
  const { pressPart, list } = usePartChoice(parts, bundleItem, handlers);
  // Set by copyToOthers and passed to useAddToOrder, so that adding knows a choice was applied to
  // other parts.
  const [applyAll, setApplyAll] = useState(false);
  const addToOrder = useAddToOrder({ applyAll });
  const updateOrder = useUpdateOrder(editMode, goBack);
  // getBundleCartItem gets the number of parts as well as the items, since bundleItem alone
  // doesn't tell how many places there are. When it returns nothing, cartItems stays undefined.
  const cartItems = getBundleCartItem(bundleItem, parts.length, bundle, quantity)?.map(
    withPriceOfParts,
  );

  const rowOf = (section: MultiPartSection, part: number) => {
    // Worked out on each render from the current items. Without copies the row gets no
    // apply-to-all handler.
    const copies = copiesForOtherParts(bundle, bundleItem, part);
    const copyToOthers = () => {
      // Each copy brings its own target position, so the part that was copied is not the index to
      // write to.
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
          // Resets place by place, because the handler clears a single index. With three parts it
          // runs for 0, 1 and 2, including places that are already empty.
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

/**
 * Connects the screen to the route parameters and the store. Updating and resetting use the same
 * action: with a cartItem it fills the position, without one it clears it. Templates open in
 * UPDATE_BUNDLE_ITEM mode with the position as index, not the index of the cart line.
 */
export function ProductBundleContainer() {
  const { multiPart, editMode, cartItem: line, index } = useProductParams();
  // The cast relies on the route being opened with a bundle; bundle.id is read right below,
  // without a check.
  const bundle = multiPart as MultiPart;
  const dispatch = useAppDispatch();
  const openTemplate = useTemplate();
  useViewEvent(Events.ProductBundle, {
    bundle_id: bundle.id,
    bundle_name: bundle.name,
    product_quantity: 1,
    view_mode: editMode,
  });
  // The store selector and useCloseProduct are hooks called inside the props, so no early return
  // may be placed before this one.
  return (
    <ProductBundle
      bundle={bundle}
      bundleItem={useAppSelector((state) => state.cart.bundleItem)}
      editMode={editMode}
      quantity={line?.quantity}
      index={index}
      handleUpdateBundleItem={(cartItem, position) =>
        dispatch(cartActions.updateBundleItem({ cartItem, index: position }))
      }
      handleResetBundleItem={(position) =>
        dispatch(cartActions.updateBundleItem({ index: position }))
      }
      openSectionTemplate={(category, cartItem, position) =>
        openTemplate({
          category,
          cartItem,
          index: position,
          editMode: EditMode.UPDATE_BUNDLE_ITEM,
        })
      }
      goBack={useCloseProduct()}
    />
  );
}
