/*
 * Joins the choices, the validation and the order button of the customisable product screen.
 * useCustomisation holds the choices and derives the cart items, and
 * useValidateCustomisableProduct judges them. The check runs silently on each render and again,
 * with its errors, when the button asks for it. The container supplies the route parameters, the
 * way back and the view event.
 */
import { Events } from '@zor/common/analytics/events';
import type { MenuCategory } from '@zor/common/domain/types/menu';

import type { ProductScreenParams } from '../../../navigation/routes';
import { CheckedOrderButton } from '../adding/CheckedOrderButton';
import { useValidateCustomisableProduct } from '../page/productValidation';
import { useCloseProduct, useProductParams } from '../useProductScreen';
import { useViewEvent } from '../useViewEvent';
import { CustomizableProductList } from './CustomizableProductList';
import { useCustomisation } from './useCustomisation';

interface CustomizableProductProps extends Pick<
  ProductScreenParams,
  'editMode' | 'cartItem' | 'commonSection' | 'index' | 'fromVUVI'
> {
  category: MenuCategory;
  goBack: () => void;
}

export function CustomizableProduct({
  category,
  editMode,
  cartItem,
  commonSection,
  index,
  fromVUVI,
  goBack,
}: CustomizableProductProps) {
  const customisation = useCustomisation({ category, commonSection, cartItem, editMode });
  const { customisableSectionData, customizeOptions, cartItems } = customisation;
  const { selectedMealId, mealCustomizeOptions } = customisation;
  // Everything except validateOrder describes the current error and is spread into the list, which
  // shows it.
  const { validateOrder, ...error } = useValidateCustomisableProduct();
  const choices = {
    customisableSectionData,
    customizeOptions,
    selectedMealId,
    mealCustomizeOptions,
  };
  // This runs during rendering, so skipErrorConfig keeps it to a plain verdict. The button's own
  // call leaves the flag out, which lets a press point out what is missing.
  const isSelectionValid = validateOrder({ ...choices, skipErrorConfig: true });
  // The list gets cartItems only once the selection is valid, whereas the button gets them at any
  // time, together with isSelectionValid. With a commonSection the button stays enabled, so that
  // pressing it can reveal missing choices.
  return (
    <CustomizableProductList
      {...error}
      {...{ category, commonSection, editMode, customisation, goBack }}
      cartItems={isSelectionValid ? cartItems : undefined}
      quantityDisabled={fromVUVI}
    >
      <CheckedOrderButton
        {...{ editMode, index, cartItems, commonSection, selectedMealId, isSelectionValid, goBack }}
        validateOrder={() => validateOrder(choices)}
        categoryName={category.name}
        alwaysEnabled={!!commonSection}
      />
    </CustomizableProductList>
  );
}

export function CustomizableProductContainer() {
  const params = useProductParams();
  const { editMode, cartItem } = params;
  const category: MenuCategory = params.category;
  const goBack = useCloseProduct();
  useViewEvent(Events.ProductCategory, {
    product_category_id: category.id,
    product_category_name: category.name,
    product_quantity: cartItem?.quantity ?? 1,
    view_mode: editMode,
  });
  // category and goBack come after the spread, so they win over anything of the same name in
  // params.
  return <CustomizableProduct {...params} category={category} goBack={goBack} />;
}
