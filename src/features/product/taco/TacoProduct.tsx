import type { EditMode } from '@zor/common/domain/product/constants';
import { generateTacoOptionsData } from '@zor/common/domain/product/mealOptions';
import { getMealText } from '@zor/common/domain/product/productSummary';
import { getRegion } from '@zor/common/domain/region';
import type { CommonSection, MenuCategory } from '@zor/common/domain/types/menu';
import { useRef } from 'react';

import { CheckedOrderButton } from '../adding/CheckedOrderButton';
import { ProductPage } from '../page/ProductPage';
import { useFoldedRows } from '../page/useFoldedRows';
import { useMissingChoices } from '../page/useMissingChoices';
import type { ProductPageHandle } from '../page/useRowScroll';
import { isRowComplete } from './tacoSelection';
import { TacoRow } from './TacoRow';
import type { TacoChoices } from './useTacoChoices';

export interface TacoProductProps {
  category: MenuCategory;
  commonSection?: CommonSection;
  editMode: EditMode;
  index?: number;
  choices: TacoChoices;
  handleCustomizeTaco: (taco: MenuCategory, index: number) => void;
  goBack: () => void;
}

export function TacoProduct({
  category,
  commonSection,
  editMode,
  index,
  choices,
  handleCustomizeTaco,
  goBack,
}: TacoProductProps) {
  const { choice, meal, selectedMealId, mealCustomizeOptions, cartItems } = choices;
  const { name, price, description, imageAngleUrl } = category;
  const page = useRef<ProductPageHandle>(null);
  const foldable = useFoldedRows();
  const sections = generateTacoOptionsData(
    category,
    getRegion(),
    choice,
    commonSection,
    meal,
    selectedMealId,
  );
  const { requiredFieldsError, ...validity } = useMissingChoices(
    sections,
    (section) => isRowComplete(section, choices),
    page,
  );

  return (
    <ProductPage
      ref={page}
      header={{
        name,
        price,
        customizationText: description,
        imageAngleUrl,
        editMode,
        cartItems,
        ...(commonSection &&
          selectedMealId &&
          getMealText(selectedMealId, mealCustomizeOptions, commonSection)),
        onGoBack: goBack,
        onReset: choices.resetAll,
        resetDisabled: !choice,
      }}
      rows={sections.map((section, position) => ({
        id: section.id,
        content: (
          <TacoRow
            section={section}
            category={category}
            choices={choices}
            row={{ ...foldable(section.id), error: requiredFieldsError[section.id] }}
            handleCustomizeTaco={handleCustomizeTaco}
            onChosen={() => page.current?.scrollToRow(position + 1)}
          />
        ),
      }))}
    >
      <CheckedOrderButton
        {...{ ...validity, editMode, index, cartItems, commonSection, selectedMealId, goBack }}
        categoryName={name}
        alwaysEnabled
        applyAll={choices.applyAll}
      />
    </ProductPage>
  );
}
