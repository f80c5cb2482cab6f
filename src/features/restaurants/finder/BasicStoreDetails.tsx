import type { StoreRecord } from '@zor/common/domain/types/restaurant';

import { PlainStoreCard } from './PlainStoreCard';
import { WizardStoreCard } from './WizardStoreCard';

export interface BasicStoreDetailsProps {
  store: StoreRecord;
  handleOrder: (store: StoreRecord) => void;
  showAddress: boolean;
  /** The layout of the order set-up. */
  withDelivery?: boolean;
}

/** One restaurant among others. */
export function BasicStoreDetails({
  store,
  handleOrder,
  showAddress,
  withDelivery = false,
}: BasicStoreDetailsProps) {
  const onPress = () => handleOrder(store);
  return withDelivery ? (
    <WizardStoreCard store={store} onPress={onPress} showAddress={showAddress} />
  ) : (
    <PlainStoreCard store={store} onPress={onPress} />
  );
}
