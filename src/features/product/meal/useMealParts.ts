import { useNavigation } from '@react-navigation/native';
import { cartActions } from '@zor/common/data/cart/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { createCartItem, getSelectedVuviOption } from '@zor/common/domain/cart/cartItemBuilders';
import { EditMode } from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MultiPart, MultiPartSection } from '@zor/common/domain/types/menu';
import type { MakeItAMealSectionProps } from '@zor/common/ui/meal/MakeItAMealSection';
import { useEffectEvent, useLayoutEffect } from 'react';

import { useTemplate } from '../../menu';
import { chosenProducts, placeParts } from './mealParts';

interface MealOptions {
  /** The chosen meal; none for the item alone and while nothing is chosen. */
  meal?: MultiPart;
  /** False for a screen that customises one part of a meal: the other parts are not its own. */
  hasMeals: boolean;
  /** The parts of an edited line, to start with. */
  editedParts?: CartItemModel[];
}

/** The parts chosen for a meal, each kept under its place in the meal. */
export function useMealParts({ meal, hasMeals, editedParts }: MealOptions) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const openTemplate = useTemplate();
  const parts = useAppSelector((state) => state.cart.VUVIItem);
  const clearParts = () => dispatch(cartActions.clearVUVIItem());

  const start = useEffectEvent(() => {
    if (!hasMeals) return;
    clearParts();
    placeParts(meal, editedParts).forEach((part) => dispatch(cartActions.updateVUVIItem(part)));
  });
  useLayoutEffect(() => start(), []);

  /** What the row of a part needs. */
  const partProps = (section: MultiPartSection): Omit<MakeItAMealSectionProps, 'id'> => {
    const index = meal?.multiPartSection.indexOf(section) ?? -1;
    const part = parts[index];
    const store = (cartItem?: CartItemModel) =>
      cartItem && dispatch(cartActions.updateVUVIItem({ index, cartItem }));
    return {
      multipartSection: section,
      selectedId: part?.productId,
      updateSelectedId: (id) => {
        if (!meal || id === part?.productId) return;
        store(getSelectedVuviOption(section.name, Number(id), meal, editedParts));
      },
      onCustomisableOptionSelection: (category) => {
        // A second tap would open a second screen over the first.
        if (!navigation.isFocused()) return;
        openTemplate({
          category,
          editMode: EditMode.UPDATE_VUVI_ITEM,
          pushScreen: true,
          cartItem: part,
          index,
          fromVUVI: true,
        });
      },
      applyRemoveModifier: !part?.removeModifier?.length,
      updateApplyRemoveModifier: (isKept, modifierId) =>
        part && store(createCartItem(section, part.productId, 1, true, isKept ? [] : [modifierId])),
    };
  };
  return { parts, mealCustomizeOptions: chosenProducts(meal, parts), clearParts, partProps };
}
