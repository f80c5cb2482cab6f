/*
 * Shows the page of promotions and rewards in two layers: the container reads login, guest,
 * promotion and loyalty state and turns presses into navigation or dispatches, while
 * PromosAndRewards draws what it is handed. A press on a reward goes up through onRewardPressed to
 * the store, and the new activeReward comes back down to mark the card. Guests get an extra panel
 * with their points, and both that panel and the promotion cards send them to the login.
 */
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import type { PromotionCardData } from '@zor/common/domain/types/config';
import type { GuestLoyalty, Reward } from '@zor/common/domain/types/loyalty';
import { openOffer } from '@zor/common/platform/links';
import { t } from '@zor/common/texts';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { navigate } from '../../../navigation/navigate';
import { OrderWithVorla } from '../cart/OrderWithVorla';
import { PromotionCard } from '../rewards/PromotionCard';
import { rewardKey } from '../rewards/rewardKey';
import { FormTextInput } from '../voucher/FormTextInput';
import { NavigationHeader } from './NavigationHeader';
import { RewardsCard } from './RewardsCard';

interface PromosAndRewardsProps {
  isAuthSuccess: boolean;
  placeHolder: string;
  promoTitle: string;
  /**
   * Stands in for the cards while promotions is empty; the promoTitle heading above it stays
   * either way.
   */
  noPromosTitle: string;
  rewards: Reward[];
  /**
   * Matched to the rewards by userCouponCode and not by object identity, as a card hands back a
   * rebuilt copy of its reward.
   */
  activeReward: Reward | null;
  promotions: PromotionCardData[];
  /**
   * Drawn for guests only. Missing points or dollars are passed on as 0, so the panel gets numbers
   * in either case.
   */
  guestLoyalty: GuestLoyalty;
  goToManualInput: () => void;
  goToLogin: () => void;
  onPromotionPressed: (url?: string) => void;
  onRewardPressed: (reward: Reward) => void;
  onRewardDetailPressed: (reward: Reward) => void;
}

/** All that can be redeemed with the order. */
export function PromosAndRewards({
  rewards,
  activeReward,
  promotions,
  guestLoyalty,
  ...props
}: PromosAndRewardsProps) {
  // Pads the scrolled content and not the page, so cards may pass beneath the home indicator while
  // the last one can still be scrolled clear of it.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <NavigationHeader title={`${t('Loyalty:promosAnd')} ${t('Loyalty:rewardsTitle')}`} />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        <View style={styles.code}>
          <FormTextInput
            testId="gray-form-input-code"
            placeHolder={props.placeHolder}
            onActivation={props.goToManualInput}
          />
        </View>
        {!props.isAuthSuccess && (
          <View style={styles.guest}>
            <OrderWithVorla
              isUserAuthenticated={false}
              loyalty={null}
              coffeeLoyalty={null}
              isOrderResponseLoading={false}
              guestLoyalty={guestLoyalty}
              newPointsAndDollars={{
                points: guestLoyalty.accruedPoints || 0,
                dollars: guestLoyalty.convertedDollars || 0,
              }}
              goToLogin={props.goToLogin}
            />
          </View>
        )}
        <View style={styles.rewards}>
          {rewards.map((reward, index) => (
            <View key={rewardKey(reward, index)} style={styles.card}>
              <RewardsCard
                {...reward}
                isActive={reward.userCouponCode === activeReward?.userCouponCode}
                onRewardItemPressed={props.onRewardPressed}
                onRewardDetailPressed={props.onRewardDetailPressed}
              />
            </View>
          ))}
        </View>
        <AppText role="heading" style={styles.promoTitle}>
          {props.promoTitle}
        </AppText>
        {promotions.length === 0 && (
          <View style={styles.empty}>
            <AppText style={styles.emptyText}>{props.noPromosTitle}</AppText>
          </View>
        )}
        {promotions.map(({ id, imageUrl, url }) => (
          <View key={id} style={styles.card}>
            <PromotionCard
              id={id}
              imageUrl={imageUrl}
              url={url}
              active
              onCardTapped={props.onPromotionPressed}
            />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * A press on a reward is a toggle: with A active, pressing A clears it and pressing B puts B in
 * its place. The cards are marked by the same comparison of userCouponCode, and the two must stay
 * alike, or a pill would offer the opposite of what it does.
 */
export function PromosAndRewardsContainer() {
  const dispatch = useAppDispatch();
  const isAuthSuccess = useAppSelector((state) => state.login.isAuthSuccess);
  const guestLoyalty = useAppSelector((state) => state.guest.guestLoyalty);
  const promotions = useAppSelector((state) => state.promo.availablePromos);
  // Takes the whole loyalty slice, so a change elsewhere in it, such as voucherLoading, draws the
  // page again too.
  const { rewards, activeReward } = useAppSelector((state) => state.loyalty);

  // Shared by the guest panel and the promotion cards. The login screen is given this page's route
  // name, so renaming the route means changing it here as well.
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
        // Put away first, so that an open keyboard does not linger over the page that comes next.
        Keyboard.dismiss();
        navigate('VoucherCode');
      }}
      goToLogin={goToLogin}
      onPromotionPressed={(url) => {
        // The login check comes before the url: a guest is sent to log in even by a promotion
        // without one, while a signed-in customer's press on such a card does nothing.
        if (!isAuthSuccess) goToLogin();
        else if (url) openOffer(url);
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

/**
 * The negative margin of guest pulls its panel up towards the code field. Typography.systemTitle
 * is spread first so that the entries after it win.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  code: { height: 70, padding: Spacing.Light, paddingBottom: 0 },
  guest: { marginTop: -Spacing.Thin },
  rewards: { paddingTop: Spacing.Thin },
  card: { marginHorizontal: Spacing.Light, marginBottom: Spacing.Light },
  promoTitle: {
    ...Typography.systemTitle,
    marginTop: Spacing.Thin,
    marginHorizontal: Spacing.Light,
    marginBottom: Spacing.Light,
  },
  empty: { minHeight: 300, alignItems: 'center', justifyContent: 'center' },
  emptyText: { ...Typography.systemTitle, fontSize: 14, color: Colors.switchGrey },
});
