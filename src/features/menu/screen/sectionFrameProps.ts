import type { ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';

export interface SectionFrameProps {
  /** What decides how high the section is. */
  content: object;
  onLayout: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}
