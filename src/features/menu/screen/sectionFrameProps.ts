import type { ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';

export interface SectionFrameProps {
  /** What decides how high the section is; absent where the customer folds it. */
  content?: object;
  onLayout: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}
