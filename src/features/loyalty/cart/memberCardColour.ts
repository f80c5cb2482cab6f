import { EventAssetsManager } from '@zor/common/ui/seasonal/EventAssetsManager';

/** A member's loyalty cards take the colour of a special day. */
export const memberCardColour = (usual: string) =>
  EventAssetsManager.getEventAssets()?.vorlaCardBackgroundColor ?? usual;
