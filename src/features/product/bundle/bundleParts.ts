/*
 * Holds the rules for one part of a bundle, without any state. nextStep decides what a tap does,
 * describeChoice words the card of a filled part, and toggleRemoval returns a changed copy of an
 * item. Both of the first two match an item to its category, but on different lists.
 */
import { getProductSizeAndTitle } from '@zor/common/domain/menu/menuContent';
import { isPlainGroup, offerOf } from '@zor/common/domain/product/partOffer';
import {
  addModifierLookUpNameToCustomizationTxt,
  fomartCustomizationText,
  getMultipartSelectionInfoFromCartItem,
} from '@zor/common/domain/product/productTexts';
import { getMultipartSectionCategoryFromCartItem } from '@zor/common/domain/product/routing';
import type { CartItemModel, CartModifier } from '@zor/common/domain/types/cart';
import type { MenuCategory, MenuProduct, MultiPartSection } from '@zor/common/domain/types/menu';

type NextStep = { customise: MenuCategory } | { take: MenuProduct } | 'list';

/** What a tap on a part's card leads to. */
export function nextStep(section: MultiPartSection, item: CartItemModel | undefined): NextStep {
  const { categories, products } = offerOf(section);
  if (item) {
    // Only the categories left by offerOf count here. An item without a match among them has
    // nothing to customise, so the list opens to let another be chosen.
    const category = getMultipartSectionCategoryFromCartItem(item, categories);
    return category ? { customise: category } : 'list';
  }
  // One entry in total needs no list. No entries give 0, which also leads to the list, so the [0]
  // lookups below always find something.
  if (categories.length + products.length !== 1) return 'list';
  return categories.length > 0 ? { customise: categories[0] } : { take: products[0] };
}

/** What the card of a chosen part says. */
export function describeChoice(section: MultiPartSection, item: CartItemModel) {
  // Searches all of the section's categories, including plain groups that offerOf replaces with
  // their products.
  const category = getMultipartSectionCategoryFromCartItem(item, section.categories);
  if (category) return getMultipartSelectionInfoFromCartItem(category, item);

  const product = section.products.find(({ id }) => id === item.productId);
  const { title, size } = getProductSizeAndTitle(product);
  const removals = addModifierLookUpNameToCustomizationTxt('', item.removeModifier ?? [], 'No');
  return {
    name: title ?? item.name,
    customizationText: size,
    removeText: fomartCustomizationText(removals),
    imageUrl: product?.imageTopDownUrl,
  };
}

/**
 * Only the first category is looked at; a section without categories gives false.
 */
export const asksForSelection = ({ categories = [] }: MultiPartSection) =>
  categories.length > 0 && isPlainGroup(categories[0]);

/** Leaves an ingredient out, or puts it back. */
export function toggleRemoval(item: CartItemModel, { id, name, price }: CartModifier) {
  const removed = item.removeModifier ?? [];
  // A shorter list means the modifier was in it and is now put back. With [9] removed, toggling 9
  // gives [] and toggling 7 gives [9, 7].
  const others = removed.filter((modifier) => modifier.id !== id);
  return {
    ...item,
    removeModifier: others.length < removed.length ? others : [...removed, { id, name, price }],
  };
}
