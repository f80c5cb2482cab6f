import { EditMode, TemplateId } from '@zor/common/domain/product/constants';
import type { CustomizableProductInfo } from '@zor/common/domain/product/productSummary';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { CommonSection, MenuCategory } from '@zor/common/domain/types/menu';
import type { CustomizableOptionState } from '@zor/common/domain/types/product';
import { t } from '@zor/common/texts';
import { type ReactNode, useRef, useState } from 'react';

import { ProductDetail, type ProductDetailProps } from '../header/ProductDetail';
import { ProductPage } from '../page/ProductPage';
import { useFoldedRows } from '../page/useFoldedRows';
import type { ProductPageHandle, RowError } from '../page/useRowScroll';
import { CustomisationRow } from './CustomisationRow';
import type { Customisation } from './useCustomisation';

interface CustomizableProductListHeaderProps extends Pick<
  ProductDetailProps,
  'onReset' | 'setQuantity' | 'quantityDisabled' | 'allergenText' | 'cartItems'
> {
  customizableProductInfoProps: CustomizableProductInfo;
  customizeOptions: CustomizableOptionState;
  category: MenuCategory;
  editMode: EditMode;
  goBack: () => void;
}

const CustomizableProductListHeader = ({
  customizableProductInfoProps,
  customizeOptions,
  editMode,
  setQuantity,
  goBack,
  ...header
}: CustomizableProductListHeaderProps) => {
  const isPart = editMode === EditMode.UPDATE_BUNDLE_ITEM || editMode === EditMode.UPDATE_TACO_ITEM;
  return (
    <ProductDetail
      {...header}
      {...customizableProductInfoProps}
      editMode={editMode}
      gobackMode
      onGoBack={goBack}
      hidePrice={editMode === EditMode.UPDATE_VUVI_ITEM}
      setQuantity={isPart ? undefined : setQuantity}
      resetDisabled={Object.values(customizeOptions).every((ids) => ids.length === 0)}
    />
  );
};

interface CustomizableProductListProps extends RowError {
  category: MenuCategory;
  commonSection?: CommonSection;
  editMode: EditMode;
  customisation: Customisation;
  /** The line that can be saved as a favourite; none while a choice is missing. */
  cartItems?: CartItemModel[];
  quantityDisabled?: boolean;
  requiredFieldsError: Record<string, boolean>;
  goBack: () => void;
  /** The button at the bottom of the screen. */
  children: ReactNode;
}

/** The product's header with a row for each choice. */
export function CustomizableProductList({
  category,
  commonSection,
  editMode,
  customisation,
  cartItems,
  quantityDisabled,
  requiredFieldsError,
  goBack,
  children,
  ...error
}: CustomizableProductListProps) {
  const { customisableSectionData, customizableProductInfoProps, customizeOptions } = customisation;
  const page = useRef<ProductPageHandle>(null);
  const foldable = useFoldedRows();
  const [hasShownAll, setShownAll] = useState(false);
  const isHotDrink = category.templateId === TemplateId.HotDrinks;
  return (
    <ProductPage
      ref={page}
      {...error}
      followsNewRows={!customisation.wasReset && !hasShownAll}
      header={{
        ...customizableProductInfoProps,
        category,
        editMode,
        cartItems,
        gobackMode: true,
        onGoBack: goBack,
        hidePrice: editMode === EditMode.UPDATE_VUVI_ITEM,
      }}
      listHeader={
        <CustomizableProductListHeader
          {...{ customizableProductInfoProps, customizeOptions, category, editMode, cartItems }}
          {...{ quantityDisabled, goBack }}
          setQuantity={customisation.setQuantity}
          allergenText={isHotDrink ? t('OrderStatus:hotDrinkAllergenLabel') : undefined}
          onReset={customisation.reset}
        />
      }
      rows={customisableSectionData.map((section, position) => ({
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
      {children}
    </ProductPage>
  );
}
