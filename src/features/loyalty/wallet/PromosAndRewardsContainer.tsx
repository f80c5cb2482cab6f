import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { attribution } from '@zor/common/platform/attribution';
import { t } from '@zor/common/texts';
import { Keyboard } from 'react-native';

import { navigate } from '../../../navigation/navigate';
import { PromosAndRewards } from './PromosAndRewards';

export function PromosAndRewardsContainer() {
  const dispatch = useAppDispatch();
  const isAuthSuccess = useAppSelector((state) => state.login.isAuthSuccess);
  const guestLoyalty = useAppSelector((state) => state.guest.guestLoyalty);
  const promotions = useAppSelector((state) => state.promo.availablePromos);
  const { rewards, activeReward } = useAppSelector((state) => state.loyalty);

  const goToLogin = () => navigate('Login', { loginNavigatesTo: 'PromosAndRewards' });

  return (
    <PromosAndRewards
      isAuthSuccess={isAuthSuccess}
      guestLoyalty={guestLoyalty}
      promotions={promotions}
      rewards={rewards}
      activeReward={activeReward}
      placeHolder={t('Loyalty:enterPromoCode')}
      promoTitle={t('Loyalty:yourPromos')}
      noPromosTitle={t('Loyalty:noPromos')}
      goToManualInput={() => {
        Keyboard.dismiss();
        navigate('VoucherCode');
      }}
      goToLogin={goToLogin}
      onPromotionPressed={(url) => {
        if (!isAuthSuccess) goToLogin();
        else if (url) attribution.openURL(url);
      }}
      onRewardPressed={(reward) =>
        dispatch(
          reward.userCouponCode === activeReward?.userCouponCode
            ? loyaltyActions.clearActiveReward()
            : loyaltyActions.updateActiveReward(reward),
        )
      }
      onRewardDetailPressed={(reward) => navigate('Rewards', { ...reward })}
    />
  );
}
