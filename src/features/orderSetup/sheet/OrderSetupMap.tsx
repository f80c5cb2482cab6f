import { getRegion } from '@zor/common/domain/region';
import { StoresTestingId } from '@zor/common/domain/restaurant/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { images } from '@zor/common/ui/artwork/images';
import { PinMap } from '@zor/common/ui/map/PinMap';

/** Degrees by which the pin stands above the middle of the map: the sheet covers the lower part. */
const ABOVE_MIDDLE = 0.006;

const countries = {
  AU: { lat: -33, long: 135, latDelta: 50, longDelta: 50 },
  US: { lat: 28, long: -96, latDelta: 55, longDelta: 55 },
};

export function OrderSetupMap({ store }: { store?: StoreRecord | null }) {
  if (!store) return <PinMap area={countries[getRegion()]} pins={[]} />;
  const { id, name } = store;
  const latitude = Number(store.latitude);
  const longitude = Number(store.longitude);
  return (
    <PinMap
      area={{
        lat: latitude - ABOVE_MIDDLE,
        long: longitude,
        latDelta: 0.025,
        longDelta: 0.025,
      }}
      pins={[
        {
          id: String(id),
          label: name,
          latitude,
          longitude,
          picture: images.pin_yellow_large,
          testId: `${StoresTestingId.mapPin}_${id}`,
        },
      ]}
    />
  );
}
