import { afterPaint } from '@zor/common/platform/afterPaint';
import { useEffect, useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';

import type { SectionFrameProps } from './sectionFrameProps';

/**
 * The browser passes over a section out of sight, or each tap on a long menu would look through all
 * rows. Only once its height is known: the sections below must not move.
 */
export function SectionFrame({ content, onLayout, children }: SectionFrameProps) {
  const frame = useRef<View>(null);
  const [measured, setMeasured] = useState<{ content: object; style: ViewStyle }>();
  useEffect(() => {
    // Else the browser would not keep the folding button in its place.
    if (!content) return;
    return afterPaint(() => {
      const { top, height } = (frame.current as unknown as HTMLElement).getBoundingClientRect();
      // What is in sight would vanish for a moment.
      if (top >= window.innerHeight) setMeasured({ content, style: passedOver(height) });
    });
  }, [content]);
  return (
    <View
      ref={frame}
      onLayout={onLayout}
      style={content && measured?.content === content && measured.style}
    >
      {children}
    </View>
  );
}

const passedOver = (height: number) =>
  ({ contentVisibility: 'auto', containIntrinsicHeight: `auto ${height}px` }) as ViewStyle;
