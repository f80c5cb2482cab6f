/*
 * Reads the order time and the selected restaurant's surcharges from the store, has texts made of
 * them and hands these to the Surcharges banner, or draws nothing when there are none or
 * showSurcharges is false.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { getSurchargesTextArray } from '@zor/common/domain/restaurant/openingHours';

import { Surcharges } from './Surcharges';

/** The selected restaurant's surcharges at the order time. */
export function SurchargesContainer({ showSurcharges = true }: { showSurcharges?: boolean }) {
  const orderTime = useAppSelector((state) => state.order.orderTime);
  const surcharges = useAppSelector((state) => state.store.selectedStore?.surcharges);
  const texts = getSurchargesTextArray(orderTime ?? undefined, surcharges);
  return showSurcharges && texts.length > 0 ? <Surcharges surcharges={texts} /> : null;
}
