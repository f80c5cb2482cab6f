/*
 * Shows slides in a paging view that follows sideways swipes and reports which slide is nearest.
 * Progress from the paging view goes through slideAt to an index, and setCurrentSlide hears of it
 * only when that index changes. The parent can also move on by one slide through the ref.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Carousel as PagingView, type CarouselRef } from 'react-native-reanimated-carousel';

import { testId } from '../testId';
import { CAROUSEL_SIZES } from '../theme/styles';
import {
  CAROUSEL_DISPLAY_LIMIT,
  type CarouselProps,
  PEEK_WIDTH,
  slideAt,
  slideFrame,
} from './slides';

/** How far a finger moves sideways before the carousel follows it instead of the page. */
const PAN_START = 10;

export const Carousel = <Slide,>({
  ref,
  slides,
  renderSlide,
  setCurrentSlide,
  height = CAROUSEL_SIZES.STANDARD,
  fullScreen = false,
}: CarouselProps<Slide>) => {
  const pagingView = useRef<CarouselRef>(null);
  // A ref and not state, because progress arrives throughout a swipe and should not render the
  // carousel again each time.
  const current = useRef(0);
  const { width } = useWindowDimensions();
  const shown = slides.slice(0, CAROUSEL_DISPLAY_LIMIT);

  // Reports slide 0 once after mounting. The effect event sees the latest callback, so a new
  // setCurrentSlide does not make the effect run again.
  const tellFirst = useEffectEvent(() => setCurrentSlide?.(0));
  useEffect(() => tellFirst(), []);
  useImperativeHandle(ref, () => ({ scrollToNextItem: () => pagingView.current?.next() }));

  return (
    <View style={fullScreen ? { flex: 1 } : { width: '100%', height }} {...testId('base-carousel')}>
      <PagingView
        ref={pagingView}
        data={shown}
        loop={!fullScreen && shown.length > 1}
        itemSize={fullScreen ? width : width - PEEK_WIDTH}
        style={{ width: '100%', height: fullScreen ? '100%' : height }}
        onConfigurePanGesture={(gesture) => void gesture.activeOffsetX([-PAN_START, PAN_START])}
        onProgressChange={(position) => {
          const index = slideAt(position, shown.length);
          // As current starts at 0, resting on the first slide is not reported a second time.
          if (index === current.current) return;
          current.current = index;
          setCurrentSlide?.(index);
        }}
        renderItem={({ item, index }) => (
          <View style={slideFrame(index, shown.length, fullScreen)}>
            {renderSlide(item, index)}
          </View>
        )}
      />
    </View>
  );
};
