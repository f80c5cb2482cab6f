/*
 * Turns the navigator's state into one option per route and joins them with the last restaurant
 * and the order button's state and handlers for Footer to draw.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useAppSelector } from '@zor/common/data/store/hooks';

import { useLastOrderedStore } from '../../features/restaurants/sheet/useLastOrderedStore';
import { Footer, type TabOption } from './Footer';
import { useOrderButton } from './useOrderButton';

/** The bar of the two tabs, with the button that starts an order. */
export function FooterContainer({
  state,
  navigation,
}: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  // Selecting the count alone spares a render when the rewards change but their number does not.
  const rewardsCount = useAppSelector(({ loyalty }) => loyalty.rewards.length);

  const tabOptions = state.routes.map(({ key, name }, index): TabOption => {
    const selected = state.index === index;
    return {
      routeName: name,
      selected,
      countOfNotifications: name === 'MyZOR' ? rewardsCount : undefined,
      onPress: () => {
        // The event goes out even for the selected tab, so listeners can react to it; one that
        // prevents the default stops the switch.
        const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
        if (!selected && !event.defaultPrevented) navigation.navigate(name);
      },
      onLongPress: () => navigation.emit({ type: 'tabLongPress', target: key }),
    };
  });

  return (
    <Footer
      tabOptions={tabOptions}
      lastOrderedStore={useLastOrderedStore()}
      {...useOrderButton()}
    />
  );
}
