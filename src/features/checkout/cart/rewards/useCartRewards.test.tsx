import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import type { Reward } from '@zor/common/domain/types/loyalty';

import { startMenuScreens } from '../../../../../test/menuScreens';
import { useCartRewards } from './useCartRewards';

const Rewards = () => {
  useCartRewards(false);
  return null;
};
const reward = { userCouponCode: 'A', name: '$5 OFF' } as Reward;

it('keeps the chosen reward until it is known to be spent, and then says so', async () => {
  const { dispatch, state } = startMenuScreens({ Menu: Rewards });
  const active = () => state().loyalty.activeReward;
  await dispatch(
    loyaltyActions.getUserRewardsSuccess([reward]),
    loyaltyActions.updateActiveReward(reward),
    loyaltyActions.getUserRewards(),
    loyaltyActions.getUserRewardsError(undefined),
  );
  expect(active()).toEqual(reward);
  await dispatch(loyaltyActions.getUserRewardsSuccess([]));
  expect(active()).toBeNull();
  expect(state().user.messageToast?.title).toMatch(/no longer available/);
});
