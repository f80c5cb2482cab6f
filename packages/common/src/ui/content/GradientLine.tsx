/*
 * Draws a line that runs from white to light grey; both points lie at half the height, so the
 * colour changes only from left to right.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { CommonColors } from '../theme/palette';
import { lineStyle } from '../theme/styles';

export const GradientLine = () => (
  <View style={lineStyle.gradientWrapper}>
    <LinearGradient
      colors={[CommonColors.white, CommonColors.lightGrey]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={lineStyle.gradient}
    />
  </View>
);
