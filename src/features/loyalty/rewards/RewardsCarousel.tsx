/*
 * Lists a signed-in member's rewards, either as a carousel with page dots or as a plain column.
 * Both layouts draw the same item, a banner with its expiry date, and both lead a press through
 * one handler that opens the details and then reports the event. The carousel tells the component
 * which slide is current, and the dots follow from that.
 */
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import type { Reward } from '@zor/common/domain/types/loyalty';
import { t } from '@zor/common/texts';
import { Carousel } from '@zor/common/ui/carousel/Carousel';
import { Pagination } from '@zor/common/ui/carousel/Pagination';
import { SectionHeader } from '@zor/common/ui/content/SectionHeader';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { CAROUSEL_SIZES } from '@zor/common/ui/theme/styles';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigate } from '../../../navigation/navigate';
import { BannerCard } from './BannerCard';
import { expiryText } from './expiryText';
import { rewardKey } from './rewardKey';

/**
 * The reward's fields are props of their own here, next to the handler, and not one `reward`
 * object.
 */
interface RewardsCarouselItemProps extends Reward {
  onRewardItemPressed: (reward: Reward) => void;
}

/**
 * Gathers the fields into a reward again, without the handler, so what is passed on at a press is
 * the plain data.
 */
export const RewardsCarouselItem = ({
  onRewardItemPressed,
  ...reward
}: RewardsCarouselItemProps) => (
  <>
    <BannerCard
      id="RewardsCarouselPressable"
      label={reward.name}
      imageUrl={reward.image}
      onPress={() => onRewardItemPressed(reward)}
    />
    <AppText style={styles.expiry}>{expiryText(reward.expiryDate)}</AppText>
  </>
);

interface RewardsCarouselProps {
  isUserAuthenticated: boolean;
  rewards: Reward[];
  /** The member at the engagement service. */
  brazeId: string;
  /** The rewards stand one under another. */
  horizontalMode?: boolean;
}

/** A member's rewards, each the way to its details. */
export const RewardsCarousel = memo(function RewardsCarousel({
  isUserAuthenticated,
  rewards,
  brazeId,
  horizontalMode,
}: RewardsCarouselProps) {
  // Must stay above the early return: React needs the same hooks in the same order on each render,
  // also when there is nothing to show.
  const [activeIndex, setActiveIndex] = useState(0);
  // An empty list hides the section header as well.
  if (!isUserAuthenticated || !rewards.length) return null;

  const openReward = (reward: Reward) => {
    // The whole reward travels as the route's params, so the details screen need not look it up.
    navigate('Rewards', reward);
    const { name, masterCouponCode, userCouponCode } = reward;
    // The name becomes part of the event's name: 'Free Large Fries' ends as 'free_large_fries'.
    // Each whitespace character gives one underscore, so two spaces give two. Without an analytics
    // instance nothing is sent, and the details open all the same.
    AnalyticsInstance?.trackEvent(`${Events.Rewards}_${name.toLowerCase().replace(/\s/g, '_')}`, {
      master_coupon_code: masterCouponCode,
      user_coupon_code: userCouponCode,
      braze_cus_id: brazeId,
      offer_name: name,
    });
  };
  // Carries no key, so the column below sets one on the View around it.
  const item = (reward: Reward) => (
    <RewardsCarouselItem {...reward} onRewardItemPressed={openReward} />
  );

  return (
    <View>
      <SectionHeader title={t('Loyalty:vorlaRewardsSubTitle')} />
      {horizontalMode ? (
        rewards.map((reward, index) => (
          <View key={rewardKey(reward, index)} style={styles.row}>
            {item(reward)}
          </View>
        ))
      ) : (
        <>
          <Carousel
            slides={rewards}
            renderSlide={item}
            setCurrentSlide={setActiveIndex}
            height={CAROUSEL_SIZES.ADAPTIVE_LARGE - Spacing.Regular}
          />
          <Pagination length={rewards.length} activeIndex={activeIndex} />
        </>
      )}
    </View>
  );
});

/**
 * Side margins belong to the rows of the column; the slides of the carousel get none from here.
 */
const styles = StyleSheet.create({
  expiry: { ...Typography.captionOne, marginTop: Spacing.Thin, textAlign: 'right' },
  row: { marginHorizontal: Spacing.Light, marginBottom: Spacing.Light },
});
