import { Events } from '../../analytics/events';
import { AnalyticsInstance } from '../../analytics/instance';
import { abandonCartPayload } from '../../analytics/payloads/cart';
import { cartActions } from '../cart/slice';
import { loyaltyActions } from '../loyalty/slice';
import type { AppStore } from '../store/store';

/** Gives the cart up, and its server order with it. */
export const abandonOrder = ({ dispatch, getState }: AppStore, isCoffeeLoyaltyOn: boolean) => {
  // The event tells what the cart held.
  AnalyticsInstance?.trackEvent(Events.AbandonedCart, abandonCartPayload(getState().analytics));
  dispatch(cartActions.clearCart());
  // Coffees of the order no longer count on the stamp card.
  if (isCoffeeLoyaltyOn) dispatch(loyaltyActions.getUserCoffeeLoyalty(undefined));
};
