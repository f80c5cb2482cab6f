import { cartActions } from '@zor/common/data/cart/slice';
import { backEndTime } from '@zor/common/data/restaurant/selectors';
import { useAppStore } from '@zor/common/data/store/hooks';
import { shouldConfirmOrderTime } from '@zor/common/domain/order/orderTime';
import { useCallback } from 'react';

import { navigate } from '../../navigation/navigate';
import { CartYellowIconButton } from '../menu/cartBar/CartYellowIconButton';
import { useShownCart } from '../menu/cartBar/useShownCart';
import { useViewCart } from '../menu/cartBar/useViewCart';

/** The cart in the header of the home screen. What the order lacks is asked for on the way there. */
export function HomeCart() {
  const { getState, dispatch } = useAppStore();
  const { items, cartItemSource } = useShownCart();

  const viewCart = useViewCart(
    useCallback(() => {
      const { order, store } = getState();
      if (shouldConfirmOrderTime(order.orderInitialTime, backEndTime(store.storeOrderTimeSlots))) {
        navigate('OrderSetup', { confirmNavigatesTo: 'Order' });
      } else {
        navigate('Order');
      }
    }, [getState]),
  );
  const goToOrder = () => {
    const { order, user } = getState();
    if (order.userConfirmedOrderSetup) viewCart();
    else if (user.locationPermissionGranted) navigate('Restaurants', {});
    else navigate('OrderSetup', { confirmNavigatesTo: 'Order' });
  };

  return (
    <CartYellowIconButton
      items={items}
      lastCartItemSource={cartItemSource}
      onClick={goToOrder}
      onCleanSource={() => dispatch(cartActions.clearCartItemSource())}
    />
  );
}
