/*
 * Draws a heading and one card for each section of the chosen number of tacos. The tacos made so
 * far are matched to the sections by place: the section at index 1 belongs to tacoItem[1]. The
 * cards keep no state of their own; a press goes up to the caller together with the place, and the
 * changed tacos come back down as props.
 */
import { getMultipartSelectionInfoFromCartItem } from '@zor/common/domain/product/productTexts';
import { getMultipartSectionImage } from '@zor/common/domain/product/routing';
import type { CartItemModel, CartItemParts } from '@zor/common/domain/types/cart';
import type { MenuCategory, MultiPart, MultiPartSection } from '@zor/common/domain/types/menu';
import { t } from '@zor/common/texts';

import { copiesForOtherParts, type PartCopy } from '../parts/applyToAll';
import { PartCard } from '../parts/PartCard';
import { PartsHeading } from '../parts/PartsHeading';

interface TacoMultiPartSectionItemProps {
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
  // A section offers the taco of its first category; without a category, a press on the card does
  // nothing.
  const taco = section.categories?.[0];
  // Needs both the menu's taco and the one made from it; with either missing, the card gets no
  // chosen details.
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

interface TacoMultipartSectionSelectionProps {
  category: MenuCategory;
  error?: boolean;
  /** The chosen number of tacos, with a section for each. */
  multiPart: MultiPart;
  /** The tacos made so far, by their places. */
  tacoItem: CartItemParts;
  /**
   * The index is the taco's place among the sections, counted from 0.
   */
  handleResetTacoItem: (index: number) => void;
  handleSelectMultipartSection: (taco: MenuCategory, index: number) => void;
  handleOnApplyAll: (copies: PartCopy[]) => void;
}

/** A card for each taco to make. */
export function TacoMultipartSectionSelection({
  category,
  error,
  multiPart,
  tacoItem,
  handleResetTacoItem,
  handleSelectMultipartSection,
  handleOnApplyAll,
}: TacoMultipartSectionSelectionProps) {
  return (
    <>
      <PartsHeading
        title={`${t('OrderManagement:customizeTacoSection')} ${category.name.toUpperCase()}`}
        error={error}
      />
      {multiPart.multiPartSection.map((section, index) => {
        // Worked out for each card on each render, so the apply-to-all button follows the tacos as
        // they change; with no copies to make, the card gets no handler for it.
        const copies = copiesForOtherParts(multiPart, tacoItem, index);
        return (
          <TacoMultiPartSectionItem
            key={index}
            multiPartSection={section}
            multiPartSectionItem={tacoItem[index]}
            onPress={(taco) => handleSelectMultipartSection(taco, index)}
            onReset={() => handleResetTacoItem(index)}
            handleOnApplyAll={copies.length > 0 ? () => handleOnApplyAll(copies) : undefined}
          />
        );
      })}
    </>
  );
}
