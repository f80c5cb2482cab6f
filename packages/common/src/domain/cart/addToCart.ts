/*
 * Marks cart lines with the kind of upsell they came from, and picks the title of the add button.
 */
import { OrderManagementTexts, textsOf } from '../../texts';
import { type CartItemModel, UpsellSource } from '../types/cart';

export const mapUpsellForSource = ({
  cartItems,
  isPreCart,
  isUpsell,
}: {
  cartItems: CartItemModel[];
  isPreCart: boolean;
  isUpsell: boolean;
}): CartItemModel[] => {
  // Outside an upsell the caller gets its own array back, not a copy; otherwise each line is
  // copied before it is marked.
  if (!isUpsell) return cartItems;
  const upsellSource = isPreCart ? UpsellSource.PreCart : UpsellSource.InCart;
  return cartItems.map((line) => ({ ...line, upsellSource }));
};

/** The title of a product screen's add button. */
export const mapButtonTitle = ({
  hasCommonSection,
  selectedMealId,
  locale,
  isSelectionValid,
}: {
  hasCommonSection: boolean;
  /** 0 stands for the item alone, absent for no choice yet. */
  selectedMealId?: number;
  locale: string;
  isSelectionValid: boolean;
}): string => {
  const texts = textsOf(OrderManagementTexts, locale);
  if (!hasCommonSection) return texts.addProductToCart;
  // Compared with undefined because 0 is a real choice; a falsy test would go on asking for one.
  if (selectedMealId === undefined) return texts.selectMealOrItem;
  return isSelectionValid ? texts.addProductToCart : texts.makeRequiredSelections;
};
