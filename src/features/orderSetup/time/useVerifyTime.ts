import { useIsFocused } from '@react-navigation/native';
import { hasOrderTimeShifted } from '@zor/common/data/order/hasOrderTimeShifted';
import { basketValueSelector } from '@zor/common/data/order/selectors';
import { orderActions } from '@zor/common/data/order/slice';
import { asapTimeOf, orderTimeSlotsSelector } from '@zor/common/data/restaurant/selectors';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { CollectionType } from '@zor/common/domain/order/constants';
import { useEffect } from 'react';

import { isMovedToAnotherDay, shiftTypeOf, TimeShiftedType } from './timeShift';
import { usePoller } from './usePoller';

/** One change of the set-up reaches the store in several steps. */
const SHIFT_CHECK_MS = 200;

/**
 * Keeps the order time at or after the earliest possible one while the screen is in front, and says
 * when it has moved so far that the customer must know.
 */
export function useVerifyTime(onTimeShiftedCallback: (type: TimeShiftedType) => void) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const selectedStore = useAppSelector((state) => state.store.selectedStore);
  const basketValue = useAppSelector(basketValueSelector);
  const slots = useAppSelector(orderTimeSlotsSelector);
  const menu = useAppSelector((state) => state.menu.menuStructure);
  const { orderASAP, orderTime, orderInitialTime, getOrderResponse } = useAppSelector(
    (state) => state.order,
  );
  const isTable = useAppSelector(
    (state) => state.order.orderCollectionType === CollectionType.TABLE_SERVICE,
  );
  const hasServerOrder = !!getOrderResponse;

  usePoller(isFocused ? selectedStore?.id : undefined, basketValue);

  // Slots that were asked for another basket say nothing about this one.
  const areSlotsCurrent =
    !slots.storeOrderTimesLoading && slots.storeOrderTimeBasketValue === basketValue;
  const asapTime = areSlotsCurrent ? asapTimeOf(slots) : null;
  const zone = selectedStore?.timeZoneInfo?.storeTimeZone;

  useEffect(() => {
    if (!isFocused || !asapTime) return;
    if (!orderASAP && orderTime && orderTime >= asapTime) return;
    if (orderTime !== asapTime) dispatch(orderActions.updateOrderTime(asapTime));
    if (isMovedToAnotherDay(asapTime, orderTime, zone)) {
      if (isTable) {
        onTimeShiftedCallback(TimeShiftedType.KitchenClosed);
        return;
      }
      onTimeShiftedCallback(shiftTypeOf(orderInitialTime, asapTime, menu));
      dispatch(orderActions.setOrderASAP(false));
    }
  }, [
    dispatch,
    isFocused,
    asapTime,
    isTable,
    orderASAP,
    orderTime,
    orderInitialTime,
    zone,
    menu,
    onTimeShiftedCallback,
  ]);

  useEffect(() => {
    if (!isFocused || !hasServerOrder || !orderTime) return;
    // After a link that leads to the menu, the first time known is the one that was set up.
    if (!orderInitialTime) {
      dispatch(orderActions.updateOrderInitialTime(orderTime));
      return;
    }
    if (orderInitialTime === orderTime) return;
    const timer = setTimeout(() => {
      const shift = shiftTypeOf(orderInitialTime, orderTime, menu);
      const hasShifted = hasOrderTimeShifted(dispatch, orderInitialTime, orderTime);
      if (shift === TimeShiftedType.Default && !hasShifted) return;
      onTimeShiftedCallback(shift);
      dispatch(orderActions.updateOrderInitialTime(orderTime));
    }, SHIFT_CHECK_MS);
    return () => clearTimeout(timer);
  }, [
    dispatch,
    isFocused,
    hasServerOrder,
    orderInitialTime,
    orderTime,
    menu,
    onTimeShiftedCallback,
  ]);
}
