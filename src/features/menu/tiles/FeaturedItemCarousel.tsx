import { Carousel } from '@zor/common/ui/carousel/Carousel';
import { Pagination } from '@zor/common/ui/carousel/Pagination';
import { Spacing } from '@zor/common/ui/theme/scales';
import { CAROUSEL_SIZES } from '@zor/common/ui/theme/styles';
import { memo, useState } from 'react';
import { View } from 'react-native';

import type { MenuRecord } from '../menuRecord';
import { MenuListItemTile, priority } from './MenuListItemTile';
import { textsOfFeatured } from './tileTexts';

interface FeaturedItemProps {
  item: MenuRecord;
  onPress: (item: MenuRecord) => void;
}

/** Nothing changes in it when another slide comes to the front. */
const FeaturedItem = memo(function FeaturedItem({ item, onPress }: FeaturedItemProps) {
  return (
    <MenuListItemTile
      {...textsOfFeatured(item)}
      bigCard
      noDescription
      // What a slide leaves below the picture, which is higher on the web.
      infoMinHeight={92}
      priority={priority.high}
      style={{ flex: 1 }}
      onPress={() => onPress(item)}
    />
  );
});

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
