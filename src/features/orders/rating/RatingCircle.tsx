/*
 * Draws one star as a button that reports its own value when pointed at or pressed. It keeps no
 * state: the parent picks the image, so it can light up a whole run of stars while only one is
 * pointed at.
 */
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { Image, type ImageSourcePropType, Pressable, StyleSheet } from 'react-native';

export interface RatingCircleProps {
  /** From 1 to 5. */
  starRatingValue: number;
  image: ImageSourcePropType;
  onHover: (value: number) => void;
  onHoverEnd: () => void;
  onPress: (value: number) => void;
}

const hasMouse = operatingSystem.name === 'web';

export function RatingCircle({
  starRatingValue,
  image,
  onHover,
  onHoverEnd,
  onPress,
}: RatingCircleProps) {
  const hover = () => onHover(starRatingValue);
  // Touch screens have no hover, so there a finger held down counts as pointing.
  const pointing = hasMouse
    ? { onHoverIn: hover, onHoverOut: onHoverEnd }
    : { onPressIn: hover, onPressOut: onHoverEnd };
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${starRatingValue} of 5`}
      onPress={() => onPress(starRatingValue)}
      style={styles.reach}
      {...pointing}
    >
      <Image source={image} style={styles.star} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  reach: { padding: 6 },
  star: { width: 32, height: 32 },
});
