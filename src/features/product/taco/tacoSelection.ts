import {
  validateCustomisedTacoSelection,
  validateTacoMultipartSelection,
  validateVuviSelection,
} from '@zor/common/domain/product/sectionValidity';
import type { CartItemParts } from '@zor/common/domain/types/cart';
import type { MultiPart } from '@zor/common/domain/types/menu';
import type {
  CustomisationOptionSection,
  MealCustomizeOptions,
} from '@zor/common/domain/types/product';

/** The tacos that belong to the chosen number: an earlier, larger one may have left more. */
export const tacosOf = (choice: MultiPart | undefined, tacoItem: CartItemParts): CartItemParts =>
  Object.fromEntries(
    Object.entries(tacoItem).filter(([index]) => choice?.multiPartSection[Number(index)]),
  );

export interface TacoSelection {
  selectedMealId?: number;
  choice?: MultiPart;
  tacoItem: CartItemParts;
  mealCustomizeOptions: MealCustomizeOptions;
}

/** Whether a row of the taco screen holds all that it asks for. */
export function isRowComplete(
  { id, isRequired, commonSection, multiPart, multipartSection }: CustomisationOptionSection,
  { selectedMealId, choice, tacoItem, mealCustomizeOptions }: TacoSelection,
): boolean {
  if (commonSection) return validateVuviSelection({ selectedMealId, isRequired });
  if (multipartSection) return mealCustomizeOptions[id] !== undefined;
  if (multiPart) {
    const requiredTacoItemLength = multiPart.multiPartSection.length;
    return validateCustomisedTacoSelection({ tacoItem, requiredTacoItemLength, isRequired });
  }
  return validateTacoMultipartSelection({ selectedMultiPart: choice, isRequired });
}
