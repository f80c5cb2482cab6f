import type { ReactElement, Ref } from 'react';
import type { ViewStyle } from 'react-native';

import { Spacing } from '../theme/scales';

/** The most slides a carousel shows, and the most dots under it. */
export const CAROUSEL_DISPLAY_LIMIT = 12;

/** What is left of the width for the next slide to peek in. */
export const PEEK_WIDTH = 32;

export type CarouselHandle = { scrollToNextItem: () => void };

export type CarouselProps<Slide> = {
  ref?: Ref<CarouselHandle>;
  slides: readonly Slide[];
  renderSlide: (slide: Slide, index: number) => ReactElement;
  /** Told the first slide, and then whenever another one has become the nearest. */
  setCurrentSlide?: (index: number) => void;
  height?: number;
  /** Fills its parent, one slide at a time, without looping. */
  fullScreen?: boolean;
};

/** The nearest slide to a position that a looping carousel lets run on in both directions. */
export const slideAt = (position: number, count: number) => {
  const nearest = Math.floor(position + 0.5) % count;
  return nearest < 0 ? nearest + count : nearest;
};

export const slideFrame = (index: number, count: number, fullScreen: boolean): ViewStyle => ({
  flex: 1,
  ...(!fullScreen && {
    marginLeft: Spacing.Light,
    marginRight: index === count - 1 ? 0 : -Spacing.Thin,
    marginBottom: count > 1 ? Spacing.Light : Spacing.Thin,
  }),
});
