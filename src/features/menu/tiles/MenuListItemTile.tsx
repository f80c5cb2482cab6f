import { MEDIUM_WEB_WIDTH, usePageWidth } from '@zor/common/platform/device/deviceSize';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { testId } from '@zor/common/ui/testId';
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { BigCard, type BigCardProps } from './BigCard';
import { SmallCard } from './SmallCard';
import type { TileTexts } from './tileTexts';

/** Of a picture that is being loaded. */
export enum priority {
  low = 'low',
  normal = 'normal',
  high = 'high',
}

export interface MenuListItemTileProps
  extends TileTexts, Pick<BigCardProps, 'noDescription' | 'infoMinHeight' | 'onPress'> {
  style?: StyleProp<ViewStyle>;
  bigCard?: boolean;
  priority?: priority;
  /** Stays small on a wide web page too. */
  smallCard?: boolean;
}

/** The tile of one menu record. */
export const MenuListItemTile = memo(function MenuListItemTile({
  style,
  bigCard,
  smallCard,
  ...card
}: MenuListItemTileProps) {
  const width = usePageWidth();
  const isWideWeb =
    operatingSystem.name === 'web' && width >= MEDIUM_WEB_WIDTH && !bigCard && !smallCard;
  const title = card.substitutionalTitle || card.item.name;
  return (
    <View style={style} {...testId(`MenuListItem-${title}`)}>
      <CardSticker>
        {bigCard || isWideWeb ? (
          <BigCard {...card} title={title} isWideWeb={isWideWeb} />
        ) : (
          <SmallCard {...card} title={title} />
        )}
      </CardSticker>
    </View>
  );
});
