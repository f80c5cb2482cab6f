import { generateMakeMealOptionData } from '@zor/common/domain/product/mealOptions';
import type { MenuCategory, MultiPartSection } from '@zor/common/domain/types/menu';
import { t } from '@zor/common/texts';
import { useMemo } from 'react';

import { OptionSection, type OptionSectionProps } from '../options/OptionSection';
import { MealPartOptions } from './MealPartOptions';

export interface MakeItAMealSectionProps extends Omit<
  OptionSectionProps,
  'title' | 'subTitle' | 'children'
> {
  multipartSection: MultiPartSection;
  /** The product chosen for this part. */
  selectedId?: number;
  updateSelectedId: (id: number) => void;
  /** A group, such as a coffee, is customised on a screen of its own. */
  onCustomisableOptionSelection: (category: MenuCategory) => void;
  /** Nothing is left out of the chosen product. */
  applyRemoveModifier: boolean;
  updateApplyRemoveModifier: (isKept: boolean, modifierId: number) => void;
  /** Coffee comes before the cold drinks. */
  breakfast?: boolean;
}

/** One part of a meal, such as its side or its drink. */
export function MakeItAMealSection({
  id,
  error,
  expand,
  handleUpdateExpandList,
  ...part
}: MakeItAMealSectionProps) {
  const { multipartSection } = part;
  const options = useMemo(() => generateMakeMealOptionData(multipartSection), [multipartSection]);
  return (
    <OptionSection
      id={id}
      title={multipartSection.name}
      subTitle={t('OrderManagement:required')}
      error={error}
      expand={expand}
      handleUpdateExpandList={handleUpdateExpandList}
    >
      <MealPartOptions {...part} options={options} />
    </OptionSection>
  );
}
