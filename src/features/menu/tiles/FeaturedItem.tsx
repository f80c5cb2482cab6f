import type { MenuRecord } from '../menuRecord';
import { MenuListItemTile, priority } from './MenuListItemTile';
import { textsOfFeatured } from './tileTexts';

interface FeaturedItemProps {
  item: MenuRecord;
  onPress: (item: MenuRecord) => void;
}

export function FeaturedItem({ item, onPress }: FeaturedItemProps) {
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
}
