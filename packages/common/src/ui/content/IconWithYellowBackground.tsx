/*
 * Centres an icon on a yellow ground, each with a size of its own.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Colors } from '../theme/palette';
import { IconSize } from '../theme/scales';

export interface IconWithYellowBackgroundProps {
  source: ImageSourcePropType;
  width: number;
  height: number;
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
    <Image source={source} resizeMode="contain" style={{ width: iconWidth, height: iconHeight }} />
  </View>
);

/**
 * The radius is fixed: a ground of 64 by 64 becomes a circle, one of 100 by 100 a square with
 * curved corners.
 */
const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: Colors.yellow,
  },
});
