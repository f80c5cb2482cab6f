import { getUserLocation } from '@zor/common/data/user/getUserLocation';
import type { GeoPoint } from '@zor/common/domain/types/restaurant';

/** Where the customer is, roughly but soon; nothing without permission or without a fix. */
export const readPosition = async (): Promise<GeoPoint | undefined> => {
  const position = await getUserLocation({ precise: false });
  if (!position) return undefined;
  const { latitude, longitude } = position.coords;
  return { latitude, longitude };
};
