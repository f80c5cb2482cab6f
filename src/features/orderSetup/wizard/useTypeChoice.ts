/*
 * Handles the taps on the screen where the order type is chosen. Each pickup path ends in
 * choosePickup, which records the event and hands the entered state, with or without a restaurant,
 * to onChangeCollectionType; delivery passes the type alone. Store data is read with getState at
 * the moment of a tap, so changes in it don't redraw the screen.
 */
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { type PointInRegion, storeActions } from '@zor/common/data/restaurant/slice';
import { useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { CollectionType } from '@zor/common/domain/order/constants';
import { getStoreById } from '@zor/common/domain/restaurant/restaurants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { useEffect, useRef, useState } from 'react';

import { useLastOrderedStore } from '../../restaurants';
import type { StepProps } from './stepProps';

/** The card needs 200 ms to slide out. */
const CLOSING_MS = 250;

export function useTypeChoice({ state, onBack, onChangeCollectionType }: StepProps) {
  const store = useAppStore();
  const lastStore = useLastOrderedStore();
  const [isShown, setShown] = useState(true);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A choice made while the card slides out still counts.
  useEffect(() => () => clearTimeout(closing.current), []);

  // Always sets ChosenStore, even to undefined, so a restaurant left in the state from an earlier
  // round does not slip through when none is passed.
  const choosePickup = (chosenStore?: StoreRecord) => {
    AnalyticsInstance?.trackEvent(Events.PickupSelection, {});
    const start = { ...state, ChosenStore: chosenStore };
    onChangeCollectionType(CollectionType.PICK_UP, start, chosenStore);
  };

  return {
    isShown,
    isSheetOpen,
    lastStore,
    closeDidTap: () => {
      setShown(false);
      // A second tap restarts the wait, so onBack runs once and not twice.
      clearTimeout(closing.current);
      closing.current = setTimeout(onBack, CLOSING_MS);
    },
    onPickupPress: () => {
      // Picked before the set-up opened; who comes back from the steps chooses anew.
      const picked = state.OrderCollectionType ? undefined : state.ChosenStore;
      // A restaurant picked beforehand makes the location unnecessary. Without one, a granted
      // permission leads straight on, and otherwise the sheet opens first.
      if (picked || store.getState().user.locationPermissionGranted) choosePickup(picked);
      else setSheetOpen(true);
    },
    onDeliveryPress: () => {
      AnalyticsInstance?.trackEvent(Events.DeliverySelection, {});
      onChangeCollectionType(CollectionType.DELIVERY);
    },
    searchRestaurant: () => choosePickup(),
    didTapUseLastStore: () => {
      // Only a restaurant still in the loaded list is taken; otherwise the tap does nothing.
      const known = getStoreById(Number(lastStore?.id), store.getState().store.stores);
      if (known) choosePickup(known);
    },
    sharePosition: ({ latitude, longitude }: PointInRegion) => {
      const { order, cart } = store.getState();
      // A cart keeps its restaurant, for a customer who then closes the set-up.
      const hasOrder = !!order.getOrderResponse || cart.items.length > 0;
      if (!hasOrder) store.dispatch(storeActions.cleanStore());
      store.dispatch(userActions.setLocation({ latitude, longitude }));
      choosePickup();
    },
  };
}
