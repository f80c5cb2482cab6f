/*
 * Mounts the hook in a small screen with a real press target for each reward, and checks what
 * becomes of the active reward and the toast. The tests feed the store with loyalty actions, as a
 * server answer would, and read the outcome from its state.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { userActions } from '@zor/common/data/user/slice';
import type { Reward } from '@zor/common/domain/types/loyalty';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { AppText } from '@zor/common/ui/text/AppText';

import { startMenuScreens } from '../../../../../test/menuScreens';
import { useCartRewards } from './useCartRewards';

const Rewards = () => {
  // Passing false means that the caller is not loading, which would hold back the hook's check.
  const { rewards, toggle } = useCartRewards(false);
  return rewards.map((reward) => (
    <PressableOpacity key={reward.userCouponCode} onPress={() => toggle(reward)}>
      <AppText>{reward.name}</AppText>
    </PressableOpacity>
  ));
};
const reward = { userCouponCode: 'A', name: '$5 OFF' } as Reward;

it('keeps the chosen reward until it is known to be spent, and then says so', async () => {
  const { dispatch, state } = startMenuScreens({ Menu: Rewards });
  const active = () => state().loyalty.activeReward;
  // The last two actions are a request that starts and fails. A failed request proves nothing
  // about the reward, so it has to stay on.
  await dispatch(
    loyaltyActions.getUserRewardsSuccess([reward]),
    loyaltyActions.updateActiveReward(reward),
    loyaltyActions.getUserRewards(),
    loyaltyActions.getUserRewardsError(undefined),
  );
  expect(active()).toEqual(reward);
  // A list that did arrive without the reward is proof that it is gone.
  await dispatch(loyaltyActions.getUserRewardsSuccess([]));
  expect(active()).toBeNull();
  expect(state().user.messageToast?.title).toMatch(/no longer available/);
});

it('tells no more of the reward before once another one is switched on', async () => {
  const { dispatch, state } = startMenuScreens({ Menu: Rewards });
  await dispatch(
    loyaltyActions.getUserRewardsSuccess([reward]),
    userActions.setMessageToast({ title: 'This reward has expired.', isRed: true }),
  );
  // The toggle clears the old toast before it switches the reward on.
  fireEvent.press(screen.getByText('$5 OFF'));
  expect(state().user.messageToast).toBeNull();
  expect(state().loyalty.activeReward).toEqual(reward);
});
