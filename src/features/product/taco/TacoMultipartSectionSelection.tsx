import type { CartItemParts } from '@zor/common/domain/types/cart';
import type { MenuCategory, MultiPart } from '@zor/common/domain/types/menu';
import { t } from '@zor/common/texts';

import { type PartCopy, copiesForOtherParts } from '../parts/applyToAll';
import { PartsHeading } from '../parts/PartsHeading';
import { TacoMultiPartSectionItem } from './TacoMultiPartSectionItem';

export interface TacoMultipartSectionSelectionProps {
  category: MenuCategory;
  error?: boolean;
  /** The chosen number of tacos, with a section for each. */
  multiPart: MultiPart;
  /** The tacos made so far, by their places. */
  tacoItem: CartItemParts;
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
