/*
 * Joins the choices of the taco screen from two places: the tacos live in the Redux store, where
 * another screen can write them, while the number, the meal and the apply-all mark live in
 * component state. Each render derives the cart items from both, and the page makes its changes
 * through the functions returned here.
 */
import { cartActions } from '@zor/common/data/cart/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { getTacoCartItem } from '@zor/common/domain/cart/bundleAndTacoItems';
import { findMultipart } from '@zor/common/domain/product/routing';
import type { CartItemParts } from '@zor/common/domain/types/cart';
import type { MenuCategory, MultiPart } from '@zor/common/domain/types/menu';
import { useState } from 'react';

import type { ProductScreenParams } from '../../../navigation/routes';
import { openedMealId, withPriceOfParts } from '../meal/mealParts';
import { useMealParts } from '../meal/useMealParts';
import type { PartCopy } from '../parts/applyToAll';

/** The tacos that belong to the chosen number: an earlier, larger one may have left more. */
const tacosOf = (choice: MultiPart | undefined, tacoItem: CartItemParts): CartItemParts =>
  Object.fromEntries(
    Object.entries(tacoItem).filter(([index]) => choice?.multiPartSection[Number(index)]),
  );

type Opening = Pick<ProductScreenParams, 'cartItem' | 'commonSection' | 'editMode'>;

export type TacoChoices = ReturnType<typeof useTacoChoices>;

/** What the customer chooses on the taco screen, and the line that comes of it. */
export function useTacoChoices(
  category: MenuCategory,
  { cartItem, commonSection, editMode }: Opening,
) {
  const dispatch = useAppDispatch();
  const storedTacos = useAppSelector((state) => state.cart.tacoItem);
  const [choiceId, setChoiceId] = useState(cartItem?.productId);
  // The function runs on the first render only, so later params don't replace the meal the
  // customer has chosen since.
  const [selectedMealId, setMealId] = useState(() =>
    openedMealId(commonSection, { editMode, cartItem }),
  );
  const [applyAll, setApplyAll] = useState(false);

  const choice = findMultipart(category.multiPart, choiceId);
  // With tacos stored at 0, 1 and 2 and a choice of two sections, the one at 2 reaches neither the
  // screen nor the line.
  const tacoItem = tacosOf(choice, storedTacos);
  const meal = findMultipart(commonSection?.categories[0]?.multiPart, selectedMealId);
  const { parts, mealCustomizeOptions, clearParts, partProps } = useMealParts({
    meal,
    hasMeals: true,
    editedParts: cartItem?.vuviItem?.parts,
  });

  const resetTaco = (index: number) => dispatch(cartActions.updateTacoItem({ index }));
  const chooseNumber = (id: number | undefined) => {
    // Choosing the same number again must return before the clearing below, or the tacos already
    // made would be lost.
    if (id === choiceId) return;
    dispatch(cartActions.clearTacoItem());
    setChoiceId(id);
  };
  // The parts are cleared even when the same meal is chosen again, unlike the tacos in
  // chooseNumber.
  const chooseMeal = (id: number | undefined) => {
    clearParts();
    setMealId(id);
  };

  return {
    choice,
    tacoItem,
    meal,
    parts,
    selectedMealId,
    mealCustomizeOptions,
    partProps,
    applyAll,
    cartItems: getTacoCartItem(
      tacoItem,
      choice?.multiPartSection.length ?? 0,
      choice,
      cartItem?.quantity ?? 1,
      category.templateId,
      meal,
      mealCustomizeOptions,
      {},
      parts,
      meal?.multiPartSection.length,
    )?.map(withPriceOfParts),
    chooseNumber,
    chooseMeal,
    resetTaco,
    copyTaco: (copies: PartCopy[]) => {
      copies.forEach((copy) => dispatch(cartActions.updateTacoItem(copy)));
      setApplyAll(true);
    },
    // With no number chosen, the first call returns early and sends nothing to the store; the meal
    // and its parts are cleared either way.
    resetAll: () => {
      chooseNumber(undefined);
      chooseMeal(undefined);
    },
  };
}
