/*
 * Draws a pressable picture card inside a sticker frame and reports presses to its caller. The
 * promotion and reward cards build on it, each giving its own label, test id and action.
 */
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { testId } from '@zor/common/ui/testId';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius } from '@zor/common/ui/theme/scales';
import { CAROUSEL_SIZES } from '@zor/common/ui/theme/styles';
import { Pressable, StyleSheet } from 'react-native';

interface BannerCardProps {
  /**
   * Without it the card keeps its size and can still be pressed, but is empty.
   */
  imageUrl?: string;
  /** For screen readers: what the picture says. */
  label: string;
  /**
   * Goes to the test id helper alone; it does not choose the picture or the action.
   */
  id: string;
  onPress: () => void;
}

/** A picture to press, as wide as its place. */
export const BannerCard = ({ imageUrl, label, id, onPress }: BannerCardProps) => (
  <CardSticker>
    <Pressable
      role="button"
      accessibilityLabel={label}
      {...testId(id)}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && { backgroundColor: Colors.lightestGrey }]}
    >
      {!!imageUrl && <MenuImage source={imageUrl} style={styles.image} />}
    </Pressable>
  </CardSticker>
);

/**
 * Card and image share one height, so the picture fills the card from top to bottom, and
 * `overflow: 'hidden'` cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    height: CAROUSEL_SIZES.ADAPTIVE,
    overflow: 'hidden',
    borderRadius: BorderRadius.Medium,
    borderLeftWidth: 8,
    borderLeftColor: Colors.darkGrey,
  },
  image: { width: '100%', height: CAROUSEL_SIZES.ADAPTIVE },
});
