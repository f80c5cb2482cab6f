/*
 * Lays all slides on top of each other at the left edge and leaves it to useSlideTrack to spread
 * them out with transforms. The hook moves the direct children of the track element, so that
 * element may hold nothing but slides, in their order.
 */
import type { CSSProperties } from 'react';
import { View } from 'react-native';

import { CAROUSEL_SIZES } from '../theme/styles';
import { CAROUSEL_DISPLAY_LIMIT, type CarouselProps, PEEK_WIDTH, slideFrame } from './slides';
import { useSlideTrack } from './useSlideTrack';

/** Of our own: the phones' paging view would double what a browser loads first. */
export const Carousel = <Slide,>({
  ref,
  slides,
  renderSlide,
  setCurrentSlide,
  height = CAROUSEL_SIZES.STANDARD,
  fullScreen = false,
}: CarouselProps<Slide>) => {
  const shown = slides.slice(0, CAROUSEL_DISPLAY_LIMIT);
  const count = shown.length;
  const loops = !fullScreen && count > 1;
  const { track, handlers } = useSlideTrack({ ref, setCurrentSlide, count, loops });
  // The hook shifts by a percentage of the slide's own width. In a track of 390 px a slide is 358
  // px wide, so the next one starts at 358 and shows 32 px.
  const slideStyle: CSSProperties = {
    position: 'absolute',
    display: 'flex',
    height: '100%',
    width: fullScreen ? '100%' : `calc(100% - ${PEEK_WIDTH}px)`,
  };
  return (
    <div
      ref={track}
      data-testid="base-carousel"
      style={{ ...styles.track, height: fullScreen ? '100%' : height }}
      onDragStart={(event) => event.preventDefault()}
      {...handlers}
    >
      {shown.map((slide, index) => (
        <div key={index} style={slideStyle}>
          <View style={slideFrame(index, count, fullScreen)}>{renderSlide(slide, index)}</View>
        </div>
      ))}
    </div>
  );
};

/**
 * With pan-y the browser keeps vertical scrolling and leaves sideways moves to the pointer
 * handlers.
 */
const styles = {
  track: {
    position: 'relative',
    width: '100%',
    // Unlike "hidden" it never scrolls by itself towards the focus, and leaves the cards' shadows.
    overflowX: 'clip',
    touchAction: 'pan-y',
    userSelect: 'none',
  } satisfies CSSProperties,
};
