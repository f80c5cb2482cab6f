import { Carousel } from '@zor/common/ui/carousel/Carousel';
import { Pagination } from '@zor/common/ui/carousel/Pagination';
import { Spacing } from '@zor/common/ui/theme/scales';
import { CAROUSEL_SIZES } from '@zor/common/ui/theme/styles';
import { useState } from 'react';
import { View } from 'react-native';

import type { MenuRecord } from '../menuRecord';
import { FeaturedItem } from './FeaturedItem';

interface FeaturedItemCarouselProps {
  featuredItems: MenuRecord[];
  onItemPress: (item: MenuRecord) => void;
}

export function FeaturedItemCarousel({ featuredItems, onItemPress }: FeaturedItemCarouselProps) {
  const [current, setCurrent] = useState(0);
  if (featuredItems.length === 0) return null;
  return (
    <>
      <Carousel
        height={CAROUSEL_SIZES.LARGE + 4}
        slides={featuredItems}
        setCurrentSlide={setCurrent}
        renderSlide={(item) => (
          <View style={{ height: CAROUSEL_SIZES.LARGE }}>
            <FeaturedItem item={item} onPress={onItemPress} />
          </View>
        )}
      />
      <Pagination
        length={featuredItems.length}
        activeIndex={current}
        style={{ marginTop: Spacing.Light }}
      />
    </>
  );
}
