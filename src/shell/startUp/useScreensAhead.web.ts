import { idleMoment } from '@zor/common/platform/idleMoment';
import { icons } from '@zor/common/ui/artwork/icons';
import { useEffect } from 'react';
import { Image } from 'react-native';

import { loadAtLast } from '../../navigation/lazyPart';
import { accountTab } from '../../features/account/routes';
import { screens } from '../stack/screens';

/** What customers open from the home page, and then. */
const next = [
  'OrderSetup',
  'Menu',
  'SimpleCustomisableProduct',
  'NonCustomisableProduct',
  'CustomizableProduct',
  'VUVIProduct',
  'Order',
  // Also for those who lose their connection while they pay.
  'Status',
  'NotificationPermission',
  'Restaurants',
  'Login',
] as const;

/** A new release takes the scripts of this one away: an open shop has all of its screens by then, and the search. */
const screensAhead = new Set([
  ...next.map((name) => screens[name]),
  accountTab,
  ...Object.values(screens),
  { load: () => import('@zor/common/domain/restaurant/fuzzySearch') },
]);

/** What the first menu would else stand without for a moment. */
function loadMenuLook() {
  void document.fonts.load('1em Dazo-BoldItalic');
  const { icon_chevron_left, icon_home, icon_edit, icon_add, icon_minus } = icons;
  for (const icon of [icon_chevron_left, icon_home, icon_edit, icon_add, icon_minus]) {
    void Image.prefetch((icon as unknown as { uri: string }).uri).catch(() => false);
  }
}

/** The home page with its data comes first. */
const START_MS = 1500;

/** Has the other screens there before they are asked for. */
export function useScreensAhead() {
  useEffect(() => {
    const timer = setTimeout(async () => {
      loadMenuLook();
      for (const { load } of screensAhead) {
        // Running a script must not hold up a press.
        await idleMoment();
        if (load) await loadAtLast(load);
      }
    }, START_MS);
    return () => clearTimeout(timer);
  }, []);
}
