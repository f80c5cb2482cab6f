/*
 * Turns a tap on a part into an update, an open list or a template screen, as nextStep decides.
 * The only state is which part the list is for and whether it is open; the chosen items belong to
 * the caller. The returned list object holds the props for PartSelection, bound to the listed
 * part.
 */
import type { CartItemModel, CartItemParts } from '@zor/common/domain/types/cart';
import type { MenuCategory, MenuProduct, MultiPartSection } from '@zor/common/domain/types/menu';
import { useState } from 'react';

import { plainLine } from '../parts/plainLine';
import { nextStep } from './bundleParts';

export interface PartChoiceHandlers {
  handleUpdateBundleItem: (cartItem: CartItemModel, index: number) => void;
  openSectionTemplate: (
    category: MenuCategory,
    cartItem: CartItemModel | undefined,
    index: number,
  ) => void;
}

/** The ways in which a part gets its item: at once, from a list or on a screen of its own. */
export function usePartChoice(
  parts: MultiPartSection[],
  bundleItem: CartItemParts,
  { handleUpdateBundleItem, openSectionTemplate }: PartChoiceHandlers,
) {
  const [{ listed, isListOpen }, setList] = useState({ listed: 0, isListOpen: false });
  // Keeps listed while closing, so the modal still has the same section to show.
  const closeList = () => setList({ listed, isListOpen: false });

  const customise = (category: MenuCategory, index: number) => {
    closeList();
    // Passes the item already in this place, or undefined for an empty one, so a template can
    // start from the earlier choice.
    openSectionTemplate(category, bundleItem[index], index);
  };
  const take = (product: MenuProduct, index: number) => {
    closeList();
    const cartItem = plainLine(product, 1);
    // When plainLine returns nothing, the list still closes and the part keeps what it had.
    if (cartItem) handleUpdateBundleItem(cartItem, index);
  };
  const pressPart = (index: number) => {
    const step = nextStep(parts[index], bundleItem[index]);
    if (step === 'list') setList({ listed: index, isListOpen: true });
    else if ('take' in step) take(step.take, index);
    else customise(step.customise, index);
  };
  return {
    pressPart,
    list: {
      section: parts[listed],
      visible: isListOpen,
      onCustomise: (category: MenuCategory) => customise(category, listed),
      onTake: (product: MenuProduct) => take(product, listed),
      onClose: closeList,
    },
  };
}
