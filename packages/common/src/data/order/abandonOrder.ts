import { Events } from '../../analytics/events';
import { AnalyticsInstance } from '../../analytics/instance';
import { abandonCartPayload } from '../../analytics/payloads/cart';
import { cartActions } from '../cart/slice';
import { loyaltyActions } from '../loyalty/slice';
import type { AppStore } from '../store/store';
import { orderActions } from './slice';

/** Gives the cart and its server order up. */
export const abandonOrder = ({ dispatch, getState }: AppStore, isCoffeeLoyaltyOn: boolean) => {
  // The event tells what the cart held.
  AnalyticsInstance?.trackEvent(Events.AbandonedCart, abandonCartPayload(getState().analytics));
  dispatch(cartActions.clearCart());
  dispatch(orderActions.setOrderResponse(null));
  // Coffees of the order no longer count on the stamp card.
  if (isCoffeeLoyaltyOn) dispatch(loyaltyActions.getUserCoffeeLoyalty(undefined));
};
