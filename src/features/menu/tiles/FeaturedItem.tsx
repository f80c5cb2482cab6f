import { MenuListItemTile, priority } from './MenuListItemTile';
import { type MenuRecord, textsOfFeatured } from './tileTexts';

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
      infoMinHeight={100}
      priority={priority.high}
      style={{ flex: 1 }}
      onPress={() => onPress(item)}
    />
  );
}
