import { type RouteProp, useRoute } from '@react-navigation/native';
import { openLink } from '@zor/common/platform/links';
import { t } from '@zor/common/texts';

import type { StackRoutes } from '../../../navigation/routes';
import { RewardsScreen } from './RewardsScreen';
import { useOrderWithReward } from './useOrderWithReward';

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
