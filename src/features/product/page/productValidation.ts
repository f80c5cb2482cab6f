import { InternalTagType } from '@zor/common/domain/product/constants';
import { findMultipart } from '@zor/common/domain/product/routing';
import {
  validateCustomisedTacoSelection,
  validateCustomSelection,
  validateTacoMultipartSelection,
  validateVuviSelection,
} from '@zor/common/domain/product/sectionValidity';
import type { CartItemParts } from '@zor/common/domain/types/cart';
import type { MenuCategory } from '@zor/common/domain/types/menu';
import type {
  CustomisationOptionSection,
  CustomizableOptionState,
  MealCustomizeOptions,
} from '@zor/common/domain/types/product';
import { useCallback, useState } from 'react';

interface Validation {
  /** Absent while no meal choice was made; 0 stands for the item alone. */
  selectedMealId?: number;
  /** The chosen products by the ids of the meal's sections. */
  mealCustomizeOptions: MealCustomizeOptions;
  /** Only answers, and leaves the marks on the screen as they are. */
  skipErrorConfig?: boolean;
}

/** The choices that are marked as missing, and the first of them until the screen has shown it. */
function useProductValidationError() {
  const [errorIndex, setErrorIndex] = useState<number>();
  const [requiredFieldsError, setRequiredFieldsError] = useState<Record<string, boolean>>({});

  const configureError = useCallback(
    (
      sections: readonly CustomisationOptionSection[],
      isChosen: (section: CustomisationOptionSection) => boolean,
      skipErrorConfig = false,
    ) => {
      const missing = sections.filter((section) => !isChosen(section));
      if (!skipErrorConfig) {
        setRequiredFieldsError(Object.fromEntries(missing.map(({ id }) => [id, true])));
        if (missing.length > 0) setErrorIndex(sections.indexOf(missing[0]));
      }
      return missing.length === 0;
    },
    [],
  );
  const clearErrorIndex = useCallback(() => setErrorIndex(undefined), []);
  return { errorIndex, clearErrorIndex, requiredFieldsError, configureError };
}

interface CustomisableValidation extends Validation {
  customisableSectionData: readonly CustomisationOptionSection[];
  customizeOptions: CustomizableOptionState;
}

/** Tells whether each required section of a customisable product holds a choice. */
export function useValidateCustomisableProduct() {
  const { configureError, ...error } = useProductValidationError();
  const validateOrder = useCallback(
    ({
      customisableSectionData,
      selectedMealId,
      skipErrorConfig,
      ...choices
    }: CustomisableValidation) =>
      configureError(
        customisableSectionData,
        ({ id, isRequired }) =>
          id === InternalTagType.VUVI
            ? validateVuviSelection({ selectedMealId, isRequired })
            : validateCustomSelection({ id, isRequired, ...choices }),
        skipErrorConfig,
      ),
    [configureError],
  );
  return { ...error, validateOrder };
}

interface TacoValidation extends Validation {
  category: MenuCategory;
  customizeOptionsData: readonly CustomisationOptionSection[];
  /** The id of the chosen number of tacos, empty while there is none. */
  selectedMultiPart: readonly number[];
  tacoItem: CartItemParts;
  requiredTacoItemLength: number;
}

/** Tells whether each required section of the taco screen holds a choice. */
export function useValidateTacoProduct() {
  const { configureError, ...error } = useProductValidationError();
  const validateOrder = useCallback(
    ({
      category,
      customizeOptionsData,
      selectedMultiPart,
      selectedMealId,
      tacoItem,
      requiredTacoItemLength,
      mealCustomizeOptions,
      skipErrorConfig,
    }: TacoValidation) => {
      const tacos = findMultipart(category.multiPart, selectedMultiPart[0]);
      const isChosen = ({ id, isRequired }: CustomisationOptionSection) => {
        switch (id) {
          case InternalTagType.VUVI:
            return validateVuviSelection({ selectedMealId, isRequired });
          case category.name:
            return validateTacoMultipartSelection({ selectedMultiPart: tacos, isRequired });
          case tacos?.name:
            return validateCustomisedTacoSelection({
              tacoItem,
              requiredTacoItemLength,
              isRequired,
            });
          default:
            return validateCustomSelection({
              id,
              customizeOptions: {},
              mealCustomizeOptions,
              isRequired,
            });
        }
      };
      return configureError(customizeOptionsData, isChosen, skipErrorConfig);
    },
    [configureError],
  );
  return { ...error, validateOrder };
}
