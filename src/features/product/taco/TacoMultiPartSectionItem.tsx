/*
 * Turns one section of a multi-part product, and the taco made for it if there is one, into the
 * props of a PartCard, and passes presses back to the caller.
 */
import { getMultipartSelectionInfoFromCartItem } from '@zor/common/domain/product/productTexts';
import { getMultipartSectionImage } from '@zor/common/domain/product/routing';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuCategory, MultiPartSection } from '@zor/common/domain/types/menu';
import { t } from '@zor/common/texts';

import { PartCard } from '../parts/PartCard';

export interface TacoMultiPartSectionItemProps {
  multiPartSection: MultiPartSection;
  multiPartSectionItem?: CartItemModel;
  onPress: (taco: MenuCategory) => void;
  onReset: () => void;
  handleOnApplyAll?: () => void;
}

export function TacoMultiPartSectionItem({
  multiPartSection: section,
  multiPartSectionItem: item,
  onPress,
  onReset,
  handleOnApplyAll,
}: TacoMultiPartSectionItemProps) {
  // Just the first category of a section is used; without one there is no taco, and a press on the
  // card does nothing.
  const taco = section.categories?.[0];
  // Stays undefined until a taco is made, so the card then gets neither chosen details nor a
  // chosen image.
  const chosen = taco && item && getMultipartSelectionInfoFromCartItem(taco, item);
  return (
    <PartCard
      kind="Taco"
      name={section.name}
      imageUrl={getMultipartSectionImage(section, chosen?.imageUrl)}
      chosen={chosen}
      prompt={t('OrderManagement:tacoMultipartSectionSelection')}
      onPress={() => taco && onPress(taco)}
      onReset={onReset}
      onApplyAll={handleOnApplyAll}
      applyAllTestId="TacoApplyAllButton"
    />
  );
}
