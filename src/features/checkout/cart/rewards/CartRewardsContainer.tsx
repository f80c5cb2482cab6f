/*
 * Lists the member's rewards as rows with a switch and puts the payment with loyalty dollars above
 * them. The container reads the order and the loyalty state from the store, takes the rewards and
 * their toggle from a hook, and hands both to the plain list. The dollar part receives amounts
 * derived from the order, next to the amount that the store holds as asked for.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { formatOrderResponse } from '@zor/common/domain/cart/prices';
import { getRegion, locales } from '@zor/common/domain/region';
import type { Reward } from '@zor/common/domain/types/loyalty';
import { t } from '@zor/common/texts';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { OnOffSwitch } from '@zor/common/ui/choice/OnOffSwitch';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { VorlaHeader } from '../../../loyalty';
import { PayWithVorla } from './PayWithVorla';
import { useCartRewards } from './useCartRewards';
import type { ApplyTypedDollars } from './useDollarRedemption';

interface CartRewardsProps {
  rewards: Reward[];
  activeReward: Reward | null;
  onRewardPressed: (reward: Reward) => void;
  isLoading: boolean;
  /** Above the rewards: paying with loyalty dollars. */
  children?: ReactNode;
}

/**
 * Keeps no state of its own: a switch moves only when the parent passes another activeReward.
 */
export function CartRewards({
  rewards,
  activeReward,
  onRewardPressed,
  isLoading,
  children,
}: CartRewardsProps) {
  return (
    <View style={styles.frame} {...testId('CartRewards')}>
      <CardSticker>
        <View style={styles.header}>
          <VorlaHeader title={t('Loyalty:rewardsTitle')} />
        </View>
        <View style={styles.content}>
          {children}
          {rewards.map((reward, index) => {
            // Rewards are compared by coupon code, not by id or object, so a freshly loaded copy
            // of the active reward still counts as active.
            const isActive = reward.userCouponCode === activeReward?.userCouponCode;
            // To change rewards the member switches the active one off first.
            const isOff = isLoading || (!!activeReward && !isActive);
            // Row and switch share this handler, which ignores the switch's new value and reports
            // just the reward; the parent decides between on and off. With A active and nothing
            // loading, a press on B does nothing and a press on A is reported.
            const press = () => {
              if (!isOff) onRewardPressed(reward);
            };
            // The row widens the touch area but is hidden from screen readers and keyboard focus,
            // so the reward is met once, as the labelled switch.
            return (
              <PressableOpacity
                key={reward.userCouponCode}
                accessible={false}
                focusable={false}
                role="none"
                disabled={isOff}
                onPress={press}
                style={styles.row}
              >
                <AppText style={styles.name}>{reward.name}</AppText>
                <OnOffSwitch
                  label={reward.name}
                  value={isActive}
                  onValueChange={press}
                  disabled={isOff}
                  testId={`Switch-${reward.id}-${index}`}
                />
              </PressableOpacity>
            );
          })}
        </View>
      </CardSticker>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { padding: Spacing.Light },
  header: { padding: Spacing.Light, paddingBottom: Spacing.Thin, backgroundColor: Colors.black },
  content: { padding: Spacing.Light, paddingVertical: Spacing.Thin },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  name: { ...Typography.bodyBold, flex: 1 },
});

interface CartRewardsContainerProps {
  /** The cart is busy. */
  isLoading: boolean;
  onRedeemDollars: (amount: number | null) => void;
  /**
   * Passed on as the ref of PayWithVorla, so nothing fills it while that part is not drawn.
   */
  applyTypedDollars: Ref<ApplyTypedDollars>;
}

/** The member's rewards and loyalty dollars. */
export function CartRewardsContainer({
  isLoading,
  onRedeemDollars,
  applyTypedDollars,
}: CartRewardsContainerProps) {
  const order = useAppSelector((state) => state.order.getOrderResponse);
  const dollars = useAppSelector((state) => state.loyalty.loyalty?.actualDollarsBalance);
  const askedDollars = useAppSelector((state) => state.loyalty.redeemDollars);
  // The hook has to run before the early return below, since React needs the same hooks in each
  // render.
  const { rewards, activeReward, toggle } = useCartRewards(isLoading);
  // A balance of 0 counts like a missing one. With rewards but no dollars the card still appears,
  // without the payment part.
  if (!order || (!rewards.length && !dollars)) return null;

  // Here redeemDollars is what the order reports, while askedDollars comes from the loyalty state,
  // so the two can differ. In the US region the subtotal is passed as the total.
  const totals = formatOrderResponse(order);
  return (
    <CartRewards
      rewards={rewards}
      activeReward={activeReward}
      onRewardPressed={toggle}
      isLoading={isLoading}
    >
      {!!dollars && (
        <PayWithVorla
          ref={applyTypedDollars}
          dollars={dollars}
          total={getRegion() === locales.US ? totals.subtotal : totals.total}
          totalBeforeDiscount={totals.totalBeforeDiscount}
          redeemDollars={totals.redeemDollars}
          askedDollars={askedDollars}
          redeemDollarsBalance={totals.redeemDollarsBalance}
          errorMessage={totals.redeemDollarsErrorMessage}
          isLoading={isLoading}
          onRedeemDollars={onRedeemDollars}
        />
      )}
    </CartRewards>
  );
}
