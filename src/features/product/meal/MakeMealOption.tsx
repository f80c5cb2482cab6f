import type { CustomisationElement } from '@zor/common/domain/types/product';
import { isSmallerDevice } from '@zor/common/platform/device/deviceSize';
import { View } from 'react-native';

import { OptionRow } from '../options/OptionRow';
import { testId } from '../testId';

/** A meal adds its price to the item's; on a narrow screen that takes two lines. */
function mealPrice({ price, isItemOnly }: CustomisationElement) {
  if (!price) return undefined;
  const amount = `$${price.toFixed(2)}`;
  if (isItemOnly) return `From  ${amount}`;
  return `From${isSmallerDevice() ? '\n' : ' '}+${amount}`;
}

export const MakeMealOption = ({ item }: { item: CustomisationElement }) => (
  <View {...testId(`MakeItAMeal-Section-List-${item.id}`)}>
    <OptionRow
      element={item}
      details={[item.description, item.nutritionalInfo]}
      price={mealPrice(item)}
    />
  </View>
);
