import { branchActions } from '@zor/common/data/branch/slice';
import { isOrderBeingPaid } from '@zor/common/data/order/selectors';
import { storeActions } from '@zor/common/data/restaurant/slice';
import type { AppStore } from '@zor/common/data/store/store';

/** Marketing may have no promotions for this customer, and nothing tells. */
const PROMOTIONS_LIMIT_MS = 10_000;

/**
 * A link can start the app, which then does not know yet what it is about. The link waits for that,
 * and is tried again with every change.
 */
export function once({ dispatch }: AppStore, isKnown: () => boolean, follow: () => void) {
  if (isKnown()) {
    follow();
    return;
  }
  dispatch(
    branchActions.setPendingAction(() => {
      if (!isKnown()) return;
      dispatch(branchActions.clearPendingAction());
      follow();
    }),
  );
}

/** For links that set up, change or show an order. A payment that succeeds drops them. */
export function onceNothingIsPaid(store: AppStore, follow: () => void) {
  once(store, () => !isOrderBeingPaid(store.getState()), follow);
}

/** Also goes on when the restaurants could not be loaded at the second try either: the link finds none. */
export function onceRestaurantsAreKnown(store: AppStore, follow: () => void, tries = 2) {
  const restaurants = () => store.getState().store;
  const { stores, error: earlierError, getStoresLoading } = restaurants();
  if (!stores.length && !getStoresLoading) store.dispatch(storeActions.getStores());
  const isAnswered = () => {
    const { stores, error } = restaurants();
    // An error from before says nothing about the list that is asked for now.
    return stores.length > 0 || (!!error && error !== earlierError);
  };
  once(store, isAnswered, () => {
    if (restaurants().stores.length || tries === 1) follow();
    else onceRestaurantsAreKnown(store, follow, tries - 1);
  });
}

/** The device keeps only a part of a member's profile. */
export function onceProfileIsKnown(store: AppStore, follow: () => void) {
  once(store, () => !store.getState().user.isLoading, follow);
}

export function oncePromotionsAreKnown(store: AppStore, follow: () => void) {
  const limit = Date.now() + PROMOTIONS_LIMIT_MS;
  const isKnown = () => store.getState().promo.availablePromos.length > 0 || Date.now() > limit;
  once(store, isKnown, follow);
}
