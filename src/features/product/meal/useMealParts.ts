import { cartActions } from '@zor/common/data/cart/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { createCartItem } from '@zor/common/domain/cart/cartItemBuilders';
import { EditMode } from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MultiPart, MultiPartSection } from '@zor/common/domain/types/menu';

import type { MakeItAMealSectionProps } from '@zor/common/ui/meal/MakeItAMealSection';

import { useTemplate } from '../../menu';
import { chosenProducts, placeParts } from './mealParts';

/** The meal parts chosen so far, each kept under its place in the meal. */
export function useMealParts(meal: MultiPart | undefined) {
  const dispatch = useAppDispatch();
  const openTemplate = useTemplate();
  const parts = useAppSelector((state) => state.cart.VUVIItem);

  /** Forgets the parts of another meal; an edited line brings its own. */
  const startMeal = (next: MultiPart | undefined, edited?: CartItemModel[]) => {
    dispatch(cartActions.clearVUVIItem());
    placeParts(next, edited).forEach((part) => dispatch(cartActions.updateVUVIItem(part)));
  };

  const partProps = (section: MultiPartSection): Omit<MakeItAMealSectionProps, 'id'> => {
    const index = meal?.multiPartSection.indexOf(section) ?? -1;
    const part = parts[index];
    const choose = (productId: number, removals?: number[]) => {
      const cartItem = createCartItem(section, productId, 1, true, removals);
      if (cartItem) dispatch(cartActions.updateVUVIItem({ index, cartItem }));
    };
    return {
      multipartSection: section,
      selectedId: part?.productId,
      updateSelectedId: (id) => id !== part?.productId && choose(Number(id)),
      onCustomisableOptionSelection: (category) =>
        openTemplate({
          category,
          editMode: EditMode.UPDATE_VUVI_ITEM,
          pushScreen: true,
          cartItem: part,
          index,
          fromVUVI: true,
        }),
      applyRemoveModifier: !part?.removeModifier?.length,
      updateApplyRemoveModifier: (isKept, modifierId) =>
        part && choose(part.productId, isKept ? [] : [modifierId]),
    };
  };
  return { parts, mealCustomizeOptions: chosenProducts(meal, parts), startMeal, partProps };
}
