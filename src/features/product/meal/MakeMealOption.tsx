import type { CustomisationElement } from '@zor/common/domain/types/product';
import { isSmallerDevice } from '@zor/common/platform/device/deviceSize';
import { Option } from '@zor/common/ui/meal/Option';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';

/** A meal adds its price to the item's; on a narrow screen that takes two lines. */
function fromPrice({ price, isItemOnly }: CustomisationElement) {
  if (!price) return undefined;
  const amount = `$${price.toFixed(2)}`;
  if (isItemOnly) return `From  ${amount}`;
  return `From${isSmallerDevice() ? '\n' : ' '}+${amount}`;
}

export const MakeMealOption = ({ item }: { item: CustomisationElement }) => (
  <Option data={{ ...item, price: undefined }} {...testId(`MakeItAMeal-Section-List-${item.id}`)}>
    <AppText style={[Typography.captionOne, { textAlign: 'right' }]}>{fromPrice(item)}</AppText>
  </Option>
);
