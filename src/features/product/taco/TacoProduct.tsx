import { mapButtonTitle } from '@zor/common/domain/cart/addToCart';
import { ModifyOrderType } from '@zor/common/domain/order/constants';
import type { EditMode } from '@zor/common/domain/product/constants';
import { generateTacoOptionsData } from '@zor/common/domain/product/mealOptions';
import { getMealText } from '@zor/common/domain/product/productSummary';
import { getRegion } from '@zor/common/domain/region';
import type { CommonSection, MenuCategory } from '@zor/common/domain/types/menu';
import type { CustomisationOptionSection } from '@zor/common/domain/types/product';
import { MakeItAMealSection } from '@zor/common/ui/meal/MakeItAMealSection';
import { useRef } from 'react';

import { AddModifyCartItem, type CartItemRequest } from '../adding/AddModifyCartItem';
import { useAddToOrder } from '../adding/useAddToOrder';
import { useUpdateOrder } from '../adding/useUpdateOrder';
import { MakeItAMeal } from '../meal/MakeItAMeal';
import { ProductModifier } from '../options/ProductModifier';
import { ProductPage } from '../page/ProductPage';
import { useFoldedRows } from '../page/useFoldedRows';
import { useMissingChoices } from '../page/useMissingChoices';
import type { ProductPageHandle } from '../page/useRowScroll';
import { TacoMultipartSectionSelection } from './TacoMultipartSectionSelection';
import { isRowComplete } from './tacoSelection';
import type { useTacoChoices } from './useTacoChoices';

export interface TacoProductProps {
  category: MenuCategory;
  commonSection?: CommonSection;
  editMode: EditMode;
  index?: number;
  choices: ReturnType<typeof useTacoChoices>;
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
  const addToOrder = useAddToOrder({ applyAll: choices.applyAll });
  const updateOrder = useUpdateOrder(editMode, goBack);
  const sections = generateTacoOptionsData(
    category,
    getRegion(),
    choice,
    commonSection,
    meal,
    selectedMealId,
  );
  const { isSelectionValid, requiredFieldsError, validateOrder } = useMissingChoices(
    sections,
    (section) => isRowComplete(section, choices),
    page,
  );
  const submit = (request: CartItemRequest) => {
    if (!validateOrder()) return;
    if (request.type === ModifyOrderType.ADD) addToOrder(request);
    else updateOrder(request);
  };

  const rowOf = (section: CustomisationOptionSection, row: number) => {
    const { id, title, multiPart, multipartSection } = section;
    const frame = { ...foldable(id), error: requiredFieldsError[id] };
    if (section.commonSection) {
      return (
        <MakeItAMeal
          {...frame}
          commonSection={section.commonSection}
          identifierSectionTitle={title}
          selectedMealId={selectedMealId}
          updateSelectedMealId={choices.chooseMeal}
          item={category}
        />
      );
    }
    if (multipartSection) {
      return <MakeItAMealSection {...frame} {...choices.partProps(multipartSection)} />;
    }
    if (multiPart) {
      return (
        <TacoMultipartSectionSelection
          category={category}
          error={frame.error}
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
        {...frame}
        item={section}
        selectedId={choice ? [choice.id] : []}
        handleCustomizeOptionsUpdate={(_, [chosen]) => {
          choices.chooseNumber(Number(chosen));
          page.current?.scrollToRow(row + 1);
        }}
      />
    );
  };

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
      rows={sections.map((section, row) => ({ id: section.id, content: rowOf(section, row) }))}
    >
      <AddModifyCartItem
        alwaysEnabled
        index={index}
        editMode={editMode}
        cartItems={cartItems}
        categoryName={name}
        addButtonTitle={mapButtonTitle({
          hasCommonSection: !!commonSection,
          selectedMealId,
          locale: getRegion(),
          isSelectionValid,
        })}
        onAddToOrder={submit}
        onEditOrder={submit}
      />
    </ProductPage>
  );
}
