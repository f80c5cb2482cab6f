import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { AnalyticsAction } from '@zor/common/data/analytics/slice';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { upsellActions } from '@zor/common/data/upsell/slice';
import { UpsellType } from '@zor/common/domain/types/config';
import { useEffect } from 'react';

import { navigate } from '../../../navigation/navigate';
import { useDropInAhead } from '../payment/sheet/useDropInAhead';

/** What happens once when the cart opens. */
export function useCartOpening() {
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation();
  useDropInAhead();

  useEffect(() => {
    // The way back leads past the suggestions that may have stood before the cart.
    const state = navigation.getState();
    const routes = state?.routes.filter(({ name }) => name !== 'Upsell') ?? [];
    if (!state || routes.length === state.routes.length) return;
    navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  }, [navigation]);

  useEffect(() => {
    const { order, loyalty } = getState();
    if (order.currentOrderId) dispatch(orderActions.updateCurrentOrderId(null));
    // Each visit decides anew about the loyalty dollars.
    if (loyalty.redeemDollars || order.getOrderResponse?.zorDollars?.applied) {
      dispatch(loyaltyActions.updateRedeemDollars(null));
    }
    dispatch(upsellActions.getUpsellFromConfig(UpsellType.INCART));
    dispatch(AnalyticsAction.isAddSomethingElse(false));
  }, [dispatch, getState]);

  const isFocused = useIsFocused();
  const isConfirmed = useAppSelector((state) => state.order.userConfirmedOrderSetup);
  const isPaid = useAppSelector((state) => state.checkout.paymentSuccess);
  useEffect(() => {
    // A paid order takes its set-up along; the customer is on the way to its status then.
    if (isFocused && !isConfirmed && !isPaid) {
      navigate('OrderSetup', { confirmNavigatesTo: 'Order' });
    }
    // Only at the opening and when the set-up changes: coming back must not open it again.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isConfirmed]);
}
