/*
 * Picks the component for one section of the customisable product screen and wires it to the
 * shared customisation state. Meal and part sections use their own handlers, while the other kinds
 * write their chosen ids through choose, under the section's id. Removals are kept apart, under
 * the RemoveModifier key, so they can be changed from within another section's row.
 */
import { SectionTitle } from '@zor/common/domain/product/constants';
import type { MenuCategory } from '@zor/common/domain/types/menu';
import type { CustomisationOptionSection } from '@zor/common/domain/types/product';
import { MakeItAMealSection } from '@zor/common/ui/meal/MakeItAMealSection';

import { MakeItAMeal } from '../meal/MakeItAMeal';
import type { FoldableRow } from '../options/OptionSection';
import {
  ProductCombinedModifier,
  type ProductCombinedModifierProps,
} from '../options/ProductCombinedModifier';
import { ProductModifier } from '../options/ProductModifier';
import { SectionTitleBar } from '../options/SectionTitleBar';
import type { Customisation } from './useCustomisation';

interface CustomisationRowProps {
  section: CustomisationOptionSection;
  category: MenuCategory;
  customisation: Customisation;
  row: FoldableRow;
  isBreakfast: boolean;
  /** The only choice that the section allows has been made. */
  onChosen: () => void;
  onShowAll: () => void;
}

/** One choice of the customisable product screen, drawn by its kind. */
export function CustomisationRow({
  section,
  category,
  customisation,
  row,
  isBreakfast,
  onChosen,
  onShowAll,
}: CustomisationRowProps) {
  const { id, title, commonSection, multipartSection, combinedData, data } = section;
  const { customizeOptions, choose, customizableProductInfoProps } = customisation;
  // The kinds are tested in a fixed order, and the first field present wins: commonSection,
  // multipartSection, combinedData, then data. A section with none of them is drawn as a bare
  // title.
  if (commonSection) {
    return (
      <MakeItAMeal
        {...row}
        commonSection={commonSection}
        identifierSectionTitle={title}
        item={{ ...category, price: customizableProductInfoProps.price }}
        selectedMealId={customisation.selectedMealId}
        updateSelectedMealId={customisation.chooseMeal}
      />
    );
  }
  if (multipartSection) {
    return (
      <MakeItAMealSection
        {...row}
        {...customisation.partProps(multipartSection)}
        breakfast={isBreakfast}
      />
    );
  }

  // Shared by the combined and the plain modifier rows; item is left out because each passes its
  // own shape.
  const choice: Omit<ProductCombinedModifierProps, 'item'> = {
    selectedId: customizeOptions[id] ?? [],
    handleCustomizeOptionsUpdate: (_, ids) => {
      choose(id, ids);
      // A section that allows several choices isn't finished after one, so onChosen runs only for
      // single-choice sections.
      if (!section.isMultiple) onChosen();
    },
  };
  if (combinedData) {
    return <ProductCombinedModifier {...choice} item={{ ...section, combinedData }} />;
  }
  if (!data) return <SectionTitleBar title={title} />;
  // The full list is rewritten on each change. With [5] removed, leaving out 7 stores [5, 7], and
  // keeping 5 again stores [7].
  const removed = customizeOptions[SectionTitle.RemoveModifier] ?? [];
  return (
    <ProductModifier
      {...row}
      {...choice}
      item={section}
      customisationState={customizeOptions}
      updateApplyRemoveModifier={(isKept, modifierId) =>
        choose(
          SectionTitle.RemoveModifier,
          isKept ? removed.filter((other) => other !== modifierId) : [...removed, modifierId],
        )
      }
      handleToggleShowAll={onShowAll}
    />
  );
}
