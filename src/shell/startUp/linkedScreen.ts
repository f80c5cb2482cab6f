import { askForLinkedMenu } from '@zor/common/data/menu/linkedMenu';

import { menuScreens } from '../../features/menu/routes';
import { restaurantScreens } from '../../features/restaurants/routes';
import { loadAtLast } from '../../navigation/lazyPart';

const screens = { ...menuScreens, ...restaurantScreens };

interface Linked {
  screen?: 'Menu' | 'RestaurantDetails';
  storeId?: string;
}

/** What a browser's page was loaded for, by a table's code or a link: `index.html` has read its address. */
export const { screen: linkedScreen, storeId }: Linked =
  (globalThis as { linked?: Linked }).linked ?? {};

/** Nothing else shows before it, so all that it needs is asked for at once. */
export function prepareLinkedScreen() {
  if (linkedScreen) void loadAtLast(screens[linkedScreen].load);
  if (storeId) askForLinkedMenu(storeId);
}
