/*
 * Decides for each kind of section on a product screen whether it is filled in far enough; a
 * section that is not required passes in any case.
 */
import type { CartItemParts } from '../types/cart';
import type { MultiPart } from '../types/menu';
import type { CustomizableOptionState, MealCustomizeOptions } from '../types/product';

/** The item alone has the id 0 and counts as chosen. */
export const validateVuviSelection = ({
  selectedMealId,
  isRequired,
}: {
  selectedMealId?: number;
  isRequired: boolean;
}): boolean => !isRequired || selectedMealId !== undefined;

/**
 * The choice may be stored under the same id in either state: as a non-empty list among the
 * options or as a product id among the meal parts.
 */
export const validateCustomSelection = ({
  id,
  customizeOptions,
  mealCustomizeOptions,
  isRequired,
}: {
  id: string;
  customizeOptions: CustomizableOptionState;
  mealCustomizeOptions: MealCustomizeOptions;
  isRequired: boolean;
}): boolean =>
  !isRequired || !!customizeOptions[id]?.length || mealCustomizeOptions[id] !== undefined;

export const validateTacoMultipartSelection = ({
  selectedMultiPart,
  isRequired,
}: {
  selectedMultiPart?: MultiPart;
  isRequired: boolean;
}): boolean => !isRequired || !!selectedMultiPart;

/**
 * Counts the filled slots only. With three required, two chosen tacos and an undefined slot count
 * as two and fail.
 */
export const validateCustomisedTacoSelection = ({
  tacoItem,
  requiredTacoItemLength,
  isRequired,
}: {
  tacoItem: CartItemParts;
  requiredTacoItemLength: number;
  isRequired: boolean;
}): boolean =>
  !isRequired || Object.values(tacoItem).filter(Boolean).length >= requiredTacoItemLength;
