import { type ImageSourcePropType, Platform } from 'react-native';

import { formatTime, nowInZone } from '../../domain/time/zonedTime';
import type { AnimationData } from '../animation/animationData';
import { animations } from '../artwork/animations';
import { images } from '../artwork/images';
import { CommonColors } from '../theme/palette';

/** The seasonal icon of the tab bar's order button. */
export const ORDER_BUTTON_ICON_WIDTH = 100;
export const ORDER_BUTTON_ICON_HEIGHT = 45;

export type EventAssets = {
  backgroundImage: ImageSourcePropType;
  backgroundOpacity: number;
  lottieAnimation: AnimationData;
  animationStyle: { width: number; height: number };
  vorlaCardBackgroundColor: string;
  orderButtonColor: string;
  /** When set, the order button also shows the seasonal icon. */
  orderButtonTextColor: string;
};

/** What the app wears on a special day, on phones only. */
export class EventAssetsManager {
  static readonly assetsMap: Record<'dayOfTheDead', EventAssets> = {
    dayOfTheDead: {
      backgroundImage: images.DOTD_bg,
      backgroundOpacity: 0.25,
      lottieAnimation: animations.loading_seasonal,
      animationStyle: { width: 200, height: 200 },
      vorlaCardBackgroundColor: '#2B025E',
      orderButtonColor: '#2B025E',
      orderButtonTextColor: CommonColors.yellow,
    },
  };

  /** 2 November in the device's own time zone. */
  static isDayOfTheDead(): boolean {
    return formatTime(nowInZone(), 'dd/MM') === '02/11';
  }

  static getEventAssets(): EventAssets | undefined {
    if (Platform.OS === 'web' || !EventAssetsManager.isDayOfTheDead()) return undefined;
    return EventAssetsManager.assetsMap.dayOfTheDead;
  }
}
