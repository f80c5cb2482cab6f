/*
 * Draws the taco product page: a header, a row for each option section and the order button. The
 * container reads the route params, builds the choices with useTacoChoices and hands them down;
 * TacoProduct turns them into rows, validates them and sends changes back through the same object.
 * Tacos made on another screen return through choices.tacoItem, so the rows and the cart items are
 * worked out afresh on each render.
 */
import { Events } from '@zor/common/analytics/events';
import { EditMode } from '@zor/common/domain/product/constants';
import { generateTacoOptionsData } from '@zor/common/domain/product/mealOptions';
import { getMealText } from '@zor/common/domain/product/productSummary';
import { getRegion } from '@zor/common/domain/region';
import type { CommonSection, MenuCategory } from '@zor/common/domain/types/menu';
import { useRef } from 'react';

import { navigate } from '../../../navigation/navigate';
import { CheckedOrderButton } from '../adding/CheckedOrderButton';
import { useChosenPart } from '../meal/useChosenPart';
import { ProductPage } from '../page/ProductPage';
import { useValidateTacoProduct } from '../page/productValidation';
import { useFoldedRows } from '../page/useFoldedRows';
import type { ProductPageHandle } from '../page/useRowScroll';
import { useCloseProduct, useProductParams } from '../useProductScreen';
import { useViewEvent } from '../useViewEvent';
import { TacoRow } from './TacoRow';
import { type TacoChoices, useTacoChoices } from './useTacoChoices';

interface TacoProductProps {
  category: MenuCategory;
  commonSection?: CommonSection;
  editMode: EditMode;
  /**
   * Goes on to the order button as it came; the index in handleCustomizeTaco is a different one,
   * the place of a taco.
   */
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
  // Positions in this list are what scrollToRow is given, so the rows drawn below have to keep its
  // order.
  const customizeOptionsData = generateTacoOptionsData(
    category,
    getRegion(),
    choice,
    commonSection,
    meal,
    selectedMealId,
  );
  // This index is the place of a meal part, not the index from the props. The part's row is found
  // by the identity of its section, and the page then moves on to the row after it: a part in row
  // 3 scrolls to row 4. A section that isn't found gives -1 and so scrolls to row 0.
  useChosenPart(choices.parts, (index) => {
    const section = meal?.multiPartSection[index];
    const row = customizeOptionsData.findIndex((data) => data.multipartSection === section);
    page.current?.scrollToRow(row + 1);
  });
  // Whatever the hook returns besides these two goes to ProductPage as props.
  const { validateOrder, requiredFieldsError, ...error } = useValidateTacoProduct();
  const selection = {
    category,
    customizeOptionsData,
    selectedMultiPart: choice ? [choice.id] : [],
    selectedMealId,
    tacoItem: choices.tacoItem,
    requiredTacoItemLength: choice?.multiPartSection.length ?? 0,
    mealCustomizeOptions,
  };
  // Runs on each render with skipErrorConfig set; the order button gets a validateOrder that
  // checks the same selection without that flag.
  const isSelectionValid = validateOrder({ ...selection, skipErrorConfig: true });
  return (
    <ProductPage
      ref={page}
      {...error}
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
      rows={customizeOptionsData.map((section, position) => ({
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
        {...{ editMode, index, cartItems, commonSection, selectedMealId, isSelectionValid, goBack }}
        validateOrder={() => validateOrder(selection)}
        categoryName={name}
        alwaysEnabled
        applyAll={choices.applyAll}
      />
    </ProductPage>
  );
}

/**
 * Keeps the choices above the page, so that opening a taco can pass on the one already made at
 * that place.
 */
export function TacoProductContainer() {
  const params = useProductParams();
  const category: MenuCategory = params.category;
  const choices = useTacoChoices(category, params);
  // useViewEvent compares the details as JSON text, so a new object on each render doesn't send
  // the event again.
  useViewEvent(Events.ProductBundle, {
    bundle_id: category.id,
    bundle_name: category.name,
    product_quantity: 1,
    view_mode: params.editMode,
  });
  return (
    <TacoProduct
      category={category}
      commonSection={params.commonSection}
      editMode={params.editMode}
      index={params.index}
      choices={choices}
      handleCustomizeTaco={(taco, index) =>
        navigate('CustomizableProduct', {
          category: taco,
          multiPart: taco,
          product: taco,
          editMode: EditMode.UPDATE_TACO_ITEM,
          cartItem: choices.tacoItem[index],
          index,
        })
      }
      goBack={useCloseProduct()}
    />
  );
}
