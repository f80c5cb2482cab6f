/*
 * Centres an image on a rounded yellow ground; the ground and the image are sized apart.
 */
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize } from '@zor/common/ui/theme/scales';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

export interface IconWithYellowBackgroundProps {
  source: ImageSourcePropType;
  width: number;
  height: number;
  /**
   * The size of the image alone; a larger ground does not enlarge it.
   */
  iconWidth?: number;
  iconHeight?: number;
}

export const IconWithYellowBackground = ({
  source,
  width,
  height,
  iconWidth = IconSize.Medium,
  iconHeight = IconSize.Medium,
}: IconWithYellowBackgroundProps) => (
  <View style={[styles.ground, { width, height }]}>
    <Image source={source} style={{ width: iconWidth, height: iconHeight }} />
  </View>
);

/**
 * A radius of 32 makes square grounds of up to 64 a side round; one of 44 by 44 needs only 22.
 */
const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: Colors.yellow,
  },
});
