import { useMemo } from 'react';

import { generateMakeMealOptionData } from '../../domain/product/mealOptions';
import type { CartItemModel } from '../../domain/types/cart';
import type { MenuCategory, MultiPartSection } from '../../domain/types/menu';
import type { CustomisationOption } from '../../domain/types/product';
import { t } from '../../texts';
import { Accordion } from '../content/Accordion';
import { GradientLine } from '../content/GradientLine';
import { errorStyle } from '../theme/styles';
import { MakeItAMealDrinksSection } from './MakeItAMealDrinksSection';
import { MealOption, type MealOptionProps } from './MealOption';
import { useMealPreselection } from './useMealPreselection';

export type MakeItAMealSectionProps = Pick<
  MealOptionProps,
  'selectedId' | 'updateSelectedId' | 'applyRemoveModifier' | 'updateApplyRemoveModifier'
> & {
  id: string;
  /** One part of the meal, such as its drink. */
  multipartSection: MultiPartSection;
  /** `index` is the option's place among all of the part. */
  onCustomisableOptionSelection: (category: MenuCategory, index: number) => void;
  /** The parts of a meal that is edited. */
  preSelectedVuviParts?: readonly CartItemModel[];
  breakfast?: boolean;
  error?: boolean;
  expand?: boolean;
  /** Receives `expand` as it was when the title was pressed. */
  handleUpdateExpandList?: (id: string, expand: boolean) => void;
};

const SIDES = 'Sides';

export const MakeItAMealSection = ({
  id,
  multipartSection,
  onCustomisableOptionSelection,
  preSelectedVuviParts,
  breakfast = false,
  error,
  expand = false,
  handleUpdateExpandList,
  ...choice
}: MakeItAMealSectionProps) => {
  const options = useMemo(() => generateMakeMealOptionData(multipartSection), [multipartSection]);
  useMealPreselection(options, choice.selectedId, preSelectedVuviParts, choice.updateSelectedId);

  const renderOption = (option: CustomisationOption) => (
    <MealOption
      key={String(option.element.id)}
      option={option}
      section={multipartSection}
      onCustomise={(category) => onCustomisableOptionSelection(category, options.indexOf(option))}
      {...choice}
    />
  );
  return (
    <Accordion
      id={id}
      title={multipartSection.name}
      subTitle={t('OrderManagement:required')}
      subTitleStyle={error && errorStyle.caption}
      expand={expand}
      onExpandChanged={() => handleUpdateExpandList?.(id, expand)}
    >
      {multipartSection.name === SIDES ? (
        <>
          {options.map(renderOption)}
          <GradientLine />
        </>
      ) : (
        <MakeItAMealDrinksSection
          mealOptionData={options}
          breakfast={breakfast}
          renderItem={renderOption}
        />
      )}
    </Accordion>
  );
};
