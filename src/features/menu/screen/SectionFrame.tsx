/*
 * Wraps a section in a View that may detach clipped children and reports its layout; content is
 * not used here.
 */
import { View } from 'react-native';

import type { SectionFrameProps } from './sectionFrameProps';

export const SectionFrame = ({ onLayout, children }: SectionFrameProps) => (
  <View removeClippedSubviews onLayout={onLayout}>
    {children}
  </View>
);
