/*
 * Shows carousels of several lengths and one that fills its parent, each with its own pagination
 * and controls. `Slides` owns the slide count, the current index and the last pressed name. The
 * carousel reports its index through `setCurrentSlide`, which drives the pagination and the label
 * of the lower button; that button works the other way and moves the carousel through its ref.
 */
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { Carousel } from '@zor/common/ui/carousel/Carousel';
import { Pagination } from '@zor/common/ui/carousel/Pagination';
import type { CarouselHandle } from '@zor/common/ui/carousel/slides';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { CommonColors } from '@zor/common/ui/theme/palette';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Sample } from './Sample';

/**
 * Repeats by index: slide 5 has index 4, and 4 % 3 = 1 gives white.
 */
const colors = [CommonColors.starburst, CommonColors.white, CommonColors.lightGrey];

/**
 * `most` only seeds the count, which "One less" lowers to 1 at the least, so the carousel is not
 * left without slides. The negative margin takes back the 16 of padding that `Gallery` puts on
 * either side.
 */
const Slides = ({ most, fullScreen }: { most: number; fullScreen?: boolean }) => {
  // Null until the carousel is mounted, hence the optional call in the button below.
  const carousel = useRef<CarouselHandle>(null);
  const [count, setCount] = useState(most);
  const [current, setCurrent] = useState(0);
  const [pressed, setPressed] = useState('');
  return (
    <View style={{ marginHorizontal: -16, height: fullScreen ? 320 : undefined }}>
      <Carousel
        ref={carousel}
        height={140}
        fullScreen={fullScreen}
        slides={Array.from({ length: count }, (_, index) => `Slide ${index + 1}`)}
        setCurrentSlide={setCurrent}
        renderSlide={(name, index) => (
          <CardSticker bgColor={colors[index % colors.length]}>
            <View style={{ padding: 16 }}>
              <PrimaryBlackButton buttonName={name} onClick={() => setPressed(name)} />
            </View>
          </CardSticker>
        )}
      />
      <Pagination length={count} activeIndex={current} />
      <View style={{ margin: 16, gap: 8 }}>
        <PrimaryBlackButton
          buttonName="One less"
          onClick={() => setCount(Math.max(1, count - 1))}
        />
        <PrimaryBlackButton
          buttonName={`Next, at ${current + 1}, pressed ${pressed || 'none'}`}
          onClick={() => carousel.current?.scrollToNextItem()}
        />
      </View>
    </View>
  );
};

export const CarouselSection = () => (
  <>
    {[1, 2, 5, 13].map((count) => (
      <Sample key={count} name={`${count} slides`}>
        <Slides most={count} />
      </Sample>
    ))}
    <Sample name="Filling its parent">
      <Slides most={3} fullScreen />
    </Sample>
  </>
);
