/*
 * Shows one part of a meal as an accordion of options and makes the choices that need no press.
 * The part is turned into an options array that feeds both the preselection effect and the rows.
 * Sides are listed flat, while other parts go through the drinks section, which may group them.
 * The selection belongs to the caller: it comes in as `selectedId`, and each choice is reported
 * through `updateSelectedId`.
 */
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';

import { getPreselectedVuviOptionsId } from '../../domain/product/chosenParts';
import {
  generateMakeMealOptionData,
  getAutoSelectedMealOption,
} from '../../domain/product/mealOptions';
import type { CartItemModel } from '../../domain/types/cart';
import type { MenuCategory, MultiPartSection } from '../../domain/types/menu';
import type { CustomisationOption } from '../../domain/types/product';
import { t } from '../../texts';
import { Accordion } from '../content/Accordion';
import { GradientLine } from '../content/GradientLine';
import { errorStyle } from '../theme/styles';
import { MakeItAMealDrinksSection } from './MakeItAMealDrinksSection';
import { MealOption, type MealOptionProps } from './MealOption';

/** Chooses the parts of a meal that is edited, once, and else an option that has no alternative. */
const useMealPreselection = (
  options: CustomisationOption[],
  selectedId: string | number | undefined,
  parts: readonly CartItemModel[] | undefined,
  select: (id: string | number) => void,
) => {
  // Lasts as long as the section is mounted, so parts that change after the first use are not
  // applied again and cannot overwrite what the user chose since.
  const isApplied = useRef(false);
  // Lets the effect call the newest `select` without depending on it. As a dependency, a callback
  // made anew at each render would restart the effect and its timer.
  const choose = useEffectEvent(select);

  useEffect(() => {
    if (parts?.length && !isApplied.current) {
      isApplied.current = true;
      getPreselectedVuviOptionsId(options, parts).forEach((id) => choose(id));
      return;
    }
    const only = getAutoSelectedMealOption(options)?.element.id;
    // Stops when no option qualifies or when it is already selected; without the second check a
    // later run would report the same choice again. `Number` lets an id given as the text '5'
    // match a selected 5.
    if (only === undefined || Number(only) === selectedId) return;
    // The screen's own choices of this moment come first.
    const timer = setTimeout(() => choose(only), 0);
    // If the options, selection or parts change before the timer fires, the waiting choice is
    // dropped and the next run decides afresh. Unmounting drops it too.
    return () => clearTimeout(timer);
  }, [options, selectedId, parts]);
};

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

/**
 * Compared with the part's name letter by letter; a part with another name goes to the drinks
 * section.
 */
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
  // The effect depends on the identity of this array, so it must not be rebuilt at each render.
  // That holds as long as the caller passes the same `multipartSection` object.
  const options = useMemo(() => generateMakeMealOptionData(multipartSection), [multipartSection]);
  useMealPreselection(options, choice.selectedId, preSelectedVuviParts, choice.updateSelectedId);

  // Looks the option up in the whole list, not in the group it is shown in: after four products,
  // the first category reports 4. `indexOf` compares objects, so the rows must get the very
  // options of this array.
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
