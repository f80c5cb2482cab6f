/*
 * Draws one reward as a picture card with two pills laid over it, one to add it to the order or
 * remove it, the other for its details. The card keeps no state: isActive picks the text and
 * colour of the first pill. Both presses hand the reward to the callbacks and leave it to the
 * caller what changes.
 */
import type { Reward } from '@zor/common/domain/types/loyalty';
import { t } from '@zor/common/texts';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { CAROUSEL_SIZES } from '@zor/common/ui/theme/styles';
import { StyleSheet, View } from 'react-native';

interface RewardsCardProps extends Reward {
  /** Applied to the order. */
  isActive: boolean;
  onRewardItemPressed: (reward: Reward) => void;
  onRewardDetailPressed: (reward: Reward) => void;
}

type PillProps = { name: string; colour: string; onPress: () => void };

const Pill = ({ name, colour, onPress }: PillProps) => (
  <PressableOpacity
    onPress={onPress}
    hitSlop={Spacing.ExtraLight}
    style={[styles.pill, { backgroundColor: colour }]}
  >
    <AppText style={styles.pillText}>{name}</AppText>
  </PressableOpacity>
);

/**
 * The rest parameter puts the reward together again without the card's own props. A prop added to
 * the card has to be named before it, or it would travel to the callbacks as part of the reward.
 */
export const RewardsCard = ({
  isActive,
  onRewardItemPressed,
  onRewardDetailPressed,
  ...reward
}: RewardsCardProps) => (
  <CardSticker>
    <View role="group" accessibilityLabel={reward.name} style={styles.card}>
      <View style={styles.strip} />
      {!!reward.image && <MenuImage source={reward.image} style={styles.image} />}
      <View style={styles.actions}>
        <Pill
          name={t(isActive ? 'Loyalty:remove' : 'Loyalty:addToOrder')}
          colour={isActive ? Colors.black : Colors.green}
          onPress={() => onRewardItemPressed(reward)}
        />
        <Pill
          name="Offer details"
          colour={Colors.midGrey}
          onPress={() => onRewardDetailPressed(reward)}
        />
      </View>
    </View>
  </CardSticker>
);

/**
 * The image is as high as the whole card but starts below the strip, so its foot is cut off by
 * overflow: at a height of 200 the strip takes 5 and the lowest 5 of the image are hidden. The
 * actions are absolute, so the pills keep their place without an image too.
 */
const styles = StyleSheet.create({
  card: { height: CAROUSEL_SIZES.ADAPTIVE, overflow: 'hidden', borderRadius: BorderRadius.Medium },
  strip: { height: '2.5%', backgroundColor: Colors.darkGrey },
  image: { width: '100%', height: CAROUSEL_SIZES.ADAPTIVE },
  actions: {
    position: 'absolute',
    bottom: Spacing.ExtraLight,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: Spacing.ExtraLight,
    paddingHorizontal: Spacing.ExtraLight,
  },
  pill: {
    paddingHorizontal: Spacing.ExtraLight,
    paddingVertical: Spacing.ExtraThin,
    borderRadius: BorderRadius.Regular,
  },
  pillText: { ...Typography.captionOne, color: Colors.white },
});
