/*
 * Draws one reward as a banner with its expiry date beneath, and hands the reward back to the
 * caller when the banner is pressed.
 */
import type { Reward } from '@zor/common/domain/types/loyalty';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet } from 'react-native';

import { BannerCard } from './BannerCard';
import { expiryText } from './expiryText';

/**
 * Takes the reward spread out, so the caller writes `{...reward}` and adds the handler.
 */
export interface RewardsCarouselItemProps extends Reward {
  onRewardItemPressed: (reward: Reward) => void;
}

/**
 * Without a valid date the expiry text is empty, but its element is still there.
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

const styles = StyleSheet.create({
  expiry: { ...Typography.captionOne, marginTop: Spacing.Thin, textAlign: 'right' },
});
