import { askForLinkedMenu } from '@zor/common/data/menu/linkedMenu';

import { menuScreens } from '../../features/menu/routes';
import { restaurantScreens } from '../../features/restaurants/routes';
import { loadAtLast } from '../../navigation/lazyPart';
import { linkedScreen, linkedStoreId } from '../../navigation/linkedScreen';

const screens = { ...menuScreens, ...restaurantScreens };

/** Nothing else shows before it, so all that it needs is asked for at once. */
export function prepareLinkedScreen() {
  if (linkedScreen) void loadAtLast(screens[linkedScreen].load);
  if (linkedStoreId) askForLinkedMenu(linkedStoreId);
}
