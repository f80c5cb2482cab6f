import type { ReactNode } from 'react';

import { softShadow } from '../content/softShadow';

export type BottomSheetWithScrollProps = {
  /** Heights at which it rests, such as "40%" of the space that it stands in; the lowest first. */
  snapPoints: string[];
  /** Position of the height that it starts with. */
  index: number;
  /** Kept free below the content, for what lies over the sheet's end: points. */
  spaceBelow?: number;
  children: ReactNode;
};

export const sheetShadow = softShadow(10, 'rgba(0, 0, 0, 0.1)', [2, 2]);
