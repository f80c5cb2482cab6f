import { generateMakeMealIdentifierData } from '@zor/common/domain/product/mealOptions';
import { getRegion } from '@zor/common/domain/region';
import type { CommonSection } from '@zor/common/domain/types/menu';
import type { CustomisationElement } from '@zor/common/domain/types/product';
import { isSmallerDevice } from '@zor/common/platform/device/deviceSize';
import { t } from '@zor/common/texts';
import { RadioButtonGroup } from '@zor/common/ui/choice/RadioButtonGroup';
import { GradientLine } from '@zor/common/ui/content/GradientLine';
import { Option } from '@zor/common/ui/meal/Option';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { View } from 'react-native';

import { OptionSection, type OptionSectionProps } from '../options/OptionSection';

/** A meal adds its price to the item's; on a narrow screen that takes two lines. */
function choicePrice({ price, isItemOnly }: CustomisationElement) {
  if (!price) return undefined;
  const amount = `$${price.toFixed(2)}`;
  if (isItemOnly) return `From  ${amount}`;
  return `From${isSmallerDevice() ? '\n' : ' '}+${amount}`;
}

const MakeMealOption = ({ item }: { item: CustomisationElement }) => (
  <Option data={{ ...item, price: undefined }} {...testId(`MakeItAMeal-Section-List-${item.id}`)}>
    <AppText style={[Typography.captionOne, { textAlign: 'right' }]}>{choicePrice(item)}</AppText>
  </Option>
);

interface MakeItAMealProps extends Omit<OptionSectionProps, 'title' | 'subTitle' | 'children'> {
  commonSection: CommonSection;
  /** 0 stands for the item alone, absent for no choice yet. */
  selectedMealId?: number;
  /** Told about another choice only, never about the same one again. */
  updateSelectedMealId: (id: number) => void;
  identifierSectionTitle?: string;
  /** The item that can be taken without a meal; none where only meals are on offer. */
  item?: { price?: number; imageTopDownUrl?: string; imageAngleUrl?: string };
}

/** The choice between the item alone and the meals offered with it. */
export function MakeItAMeal({
  commonSection,
  selectedMealId,
  updateSelectedMealId,
  identifierSectionTitle,
  item,
  ...section
}: MakeItAMealProps) {
  const options = generateMakeMealIdentifierData({
    category: commonSection.categories[0],
    categoryImageTopDownUrl: item?.imageTopDownUrl,
    categoryImageAngleUrl: item?.imageAngleUrl,
    locale: getRegion(),
    itemOnlyFromPrice: item?.price,
  }).filter(({ element }) => item || !element.isItemOnly);
  return (
    <OptionSection
      title={identifierSectionTitle || t('OrderManagement:makeMealSection')}
      subTitle={t('OrderManagement:required')}
      {...section}
    >
      <View {...testId(`MakeItAMeal-Section-${commonSection.title}`)}>
        <RadioButtonGroup
          showGradientLine
          data={options}
          selectedId={selectedMealId}
          onItemSelection={(id) => id !== selectedMealId && updateSelectedMealId(Number(id))}
          renderItem={(element) => <MakeMealOption item={element} />}
        />
        <GradientLine />
      </View>
    </OptionSection>
  );
}
