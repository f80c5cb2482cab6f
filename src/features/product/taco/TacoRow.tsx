/*
 * Draws one row of the taco page according to the optional field its section carries: a common
 * section, a meal part, the tacos themselves or, with none of these, the number of tacos. It keeps
 * no state; each branch wires its component to the matching values and functions of choices.
 */
import type { MenuCategory } from '@zor/common/domain/types/menu';
import type { CustomisationOptionSection } from '@zor/common/domain/types/product';
import { MakeItAMealSection } from '@zor/common/ui/meal/MakeItAMealSection';

import { MakeItAMeal } from '../meal/MakeItAMeal';
import type { FoldableRow } from '../options/OptionSection';
import { ProductModifier } from '../options/ProductModifier';
import { TacoMultipartSectionSelection } from './TacoMultipartSectionSelection';
import type { TacoChoices } from './useTacoChoices';

interface TacoRowProps {
  section: CustomisationOptionSection;
  category: MenuCategory;
  choices: TacoChoices;
  row: FoldableRow;
  handleCustomizeTaco: (taco: MenuCategory, index: number) => void;
  /** The number of tacos was chosen. */
  onChosen: () => void;
}

/** One choice of the taco screen, drawn by its kind. */
export function TacoRow({
  section,
  category,
  choices,
  row,
  handleCustomizeTaco,
  onChosen,
}: TacoRowProps) {
  const { title, commonSection, multiPart, multipartSection } = section;
  // The first field that is set decides, so the order of these checks matters for a section that
  // carries more than one.
  if (commonSection) {
    return (
      <MakeItAMeal
        {...row}
        commonSection={commonSection}
        identifierSectionTitle={title}
        selectedMealId={choices.selectedMealId}
        updateSelectedMealId={choices.chooseMeal}
        item={category}
      />
    );
  }
  if (multipartSection) {
    // The props from partProps come last and win over those of the row where both use the same
    // name.
    return <MakeItAMealSection {...row} {...choices.partProps(multipartSection)} />;
  }
  if (multiPart) {
    return (
      <TacoMultipartSectionSelection
        category={category}
        error={row.error}
        multiPart={multiPart}
        tacoItem={choices.tacoItem}
        handleResetTacoItem={choices.resetTaco}
        handleSelectMultipartSection={handleCustomizeTaco}
        handleOnApplyAll={choices.copyTaco}
      />
    );
  }
  return (
    <ProductModifier
      {...row}
      item={section}
      selectedId={choices.choice ? [choices.choice.id] : []}
      handleCustomizeOptionsUpdate={(_, [chosen]) => {
        // Sets the number before the page scrolls on; onChosen runs even for the number already
        // chosen, which chooseNumber ignores.
        choices.chooseNumber(Number(chosen));
        onChosen();
      }}
    />
  );
}
