import type { CustomisationOption } from '@zor/common/domain/types/product';

import type { MakeItAMealSectionProps } from './MakeItAMealSection';
import { MealOption } from './MealOption';
import { MealOptionGroup } from './MealOptionGroup';

const SIDES = 'Sides';

export interface MealPartOptionsProps extends Omit<
  MakeItAMealSectionProps,
  'id' | 'error' | 'expand' | 'handleUpdateExpandList'
> {
  options: CustomisationOption[];
}

/** Drinks stand in two groups when there are both coffees and cold drinks. */
export function MealPartOptions({ options, breakfast, ...part }: MealPartOptionsProps) {
  const draw = (option: CustomisationOption) => (
    <MealOption key={option.element.id} option={option} {...part} />
  );
  const groups = [
    { title: 'Soft Drinks', options: options.filter(({ categoryElement }) => !categoryElement) },
    { title: 'Café Lunto!', options: options.filter(({ categoryElement }) => categoryElement) },
  ].filter((group) => group.options.length > 0);

  if (part.multipartSection.name === SIDES || groups.length < 2) return options.map(draw);
  const ordered = breakfast ? groups.reverse() : groups;
  return ordered.map((group) => <MealOptionGroup key={group.title} {...group} draw={draw} />);
}
