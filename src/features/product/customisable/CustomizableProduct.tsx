import { EditMode, InternalTagType, TemplateId } from '@zor/common/domain/product/constants';
import {
  validateCustomSelection,
  validateVuviSelection,
} from '@zor/common/domain/product/sectionValidity';
import type { MenuCategory } from '@zor/common/domain/types/menu';
import type { CustomisationOptionSection } from '@zor/common/domain/types/product';
import { t } from '@zor/common/texts';
import { useRef, useState } from 'react';

import type { ProductScreenParams } from '../../../navigation/routes';
import { CheckedOrderButton } from '../adding/CheckedOrderButton';
import { ProductPage } from '../page/ProductPage';
import { useFoldedRows } from '../page/useFoldedRows';
import { useMissingChoices } from '../page/useMissingChoices';
import type { ProductPageHandle } from '../page/useRowScroll';
import { CustomisationRow } from './CustomisationRow';
import { useCustomisation } from './useCustomisation';

export interface CustomizableProductProps extends Pick<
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
  const page = useRef<ProductPageHandle>(null);
  const customisation = useCustomisation({ category, commonSection, cartItem, editMode });
  const { sections, cartItems, info, selection, selectedMealId } = customisation;
  const foldable = useFoldedRows();
  const [hasShownAll, setShownAll] = useState(false);

  const isChosen = ({ id, isRequired }: CustomisationOptionSection) =>
    id === InternalTagType.VUVI
      ? validateVuviSelection({ selectedMealId, isRequired })
      : validateCustomSelection({
          id,
          isRequired,
          customizeOptions: selection,
          mealCustomizeOptions: customisation.mealCustomizeOptions,
        });
  const { requiredFieldsError, ...validity } = useMissingChoices(sections, isChosen, page);

  const isPart = editMode === EditMode.UPDATE_BUNDLE_ITEM || editMode === EditMode.UPDATE_TACO_ITEM;
  return (
    <ProductPage
      ref={page}
      keepsHeader
      followsNewRows={!customisation.wasReset && !hasShownAll}
      header={{
        ...info,
        category,
        editMode,
        cartItems: validity.isSelectionValid ? cartItems : undefined,
        gobackMode: true,
        onGoBack: goBack,
        hidePrice: editMode === EditMode.UPDATE_VUVI_ITEM,
        setQuantity: isPart ? undefined : customisation.setQuantity,
        quantityDisabled: fromVUVI,
        allergenText:
          category.templateId === TemplateId.HotDrinks
            ? t('OrderStatus:hotDrinkAllergenLabel')
            : undefined,
        onReset: customisation.reset,
        resetDisabled: Object.values(selection).every((ids) => ids.length === 0),
      }}
      rows={sections.map((section, position) => ({
        id: section.id,
        content: (
          <CustomisationRow
            section={section}
            category={category}
            customisation={customisation}
            row={{ ...foldable(section.id), error: requiredFieldsError[section.id] }}
            isBreakfast={!!commonSection?.title.includes('Breakfast')}
            onChosen={() => page.current?.scrollToRow(position + 1)}
            onShowAll={() => setShownAll(true)}
          />
        ),
      }))}
    >
      <CheckedOrderButton
        {...{ ...validity, editMode, index, cartItems, commonSection, selectedMealId, goBack }}
        categoryName={category.name}
        alwaysEnabled={!!commonSection}
      />
    </ProductPage>
  );
}
