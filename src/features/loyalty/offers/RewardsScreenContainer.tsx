/*
 * Shows the reward handed over in the route's params and puts it to use when the button is
 * pressed. The press first makes it the active reward in the store; then its name decides between
 * the way to the hot drinks and a toast followed by the reward's own link.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { MenuActions } from '@zor/common/data/menu/slice';
import { useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import type { Reward } from '@zor/common/domain/types/loyalty';
import { FeatureFlags, useFeatureIsOn } from '@zor/common/platform/featureFlags';
import { openLink, openOffer } from '@zor/common/platform/links';
import { t } from '@zor/common/texts';

import { navigate } from '../../../navigation/navigate';
import type { StackRoutes } from '../../../navigation/routes';
import { RewardsScreen } from './RewardsScreen';

/**
 * Compared with the reward's name letter for letter, so another case or an extra space takes the
 * ordinary path.
 */
const FREE_COFFEE = 'LOYALTY COFFEE';

/** Puts the reward on the order, and leads to what it can be spent on. */
function useOrderWithReward() {
  const { dispatch, getState } = useAppStore();
  const isDeliveryOn = useFeatureIsOn(FeatureFlags.IN_APP_DELIVERY);

  const openHotDrinks = () => {
    // Read at the moment of the press and not subscribed to, so changes of the order do not redraw
    // this screen.
    if (getState().order.userConfirmedOrderSetup) navigate('Menu');
    else if (isDeliveryOn) navigate('OrderSetup', { confirmNavigatesTo: 'Menu' });
    else navigate('Restaurants', { previousScreen: 'Dashboard' });
    // Sent on all three ways, not just when the menu opens directly.
    dispatch(MenuActions.needScrollToHotDrinks(true));
  };

  return (reward: Reward) => {
    // Comes before the branch, so both kinds of reward become active.
    dispatch(loyaltyActions.updateActiveReward(reward));
    if (reward.name === FREE_COFFEE) {
      openHotDrinks();
      return;
    }
    dispatch(userActions.setMessageToast({ title: t('Loyalty:discountWillAppearInCart') }));
    // A reward without a link leaves the member on this screen with the toast.
    if (reward.link) openOffer(reward.link);
  };
}

/** One reward of the member's. */
export function RewardsScreenContainer() {
  const { params: reward } = useRoute<RouteProp<StackRoutes, 'Rewards'>>();
  const orderWithReward = useOrderWithReward();
  return (
    <RewardsScreen
      {...reward}
      pageTitle={t('CheckoutPayment:freeReward')}
      openURL={() => void openLink(reward.terms.url)}
      mainButtonName={t('CheckoutPayment:orderBtnLabel')}
      onMainButtonPressed={() => orderWithReward(reward)}
    />
  );
}
