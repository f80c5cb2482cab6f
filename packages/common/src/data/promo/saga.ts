/*
 * Loads the restaurants' offers and chooses the cards to show from them, and looks up the card and
 * offer a customer asks for. Both handlers read the promo state and write their result back
 * through its actions, so the slice holds all that they share.
 */
import { call, put, select } from 'typed-redux-saga';
import { buildErrorResponse } from '../error/buildErrorResponse';
import { errorActions } from '../error/slice';
import { getStoreOffers } from '../restaurant/api';
import { watchLatest } from '../store/safeWatcher';
import { StateEnum } from '../store/stateEnum';
import { stateSelector } from '../store/stateSelector';
import { findOffer, promosForStore } from './promotionChoice';
import { promoActions } from './slice';

export function* handleGetStoreOffer() {
  try {
    const offers = yield* call(getStoreOffers);
    // The put has gone through the reducer before the next select, so the offers read back below
    // are the new ones.
    yield* put(promoActions.setStoreOffers({ storeOffers: offers, clearCurrentStoreOffers: true }));
    const { promos, storeOffers } = yield* select(stateSelector(StateEnum.promo));
    // Read after the answer has come, so a restaurant selected during the request counts. With
    // none selected the id is undefined, and cards limited to certain restaurants drop out.
    const { selectedStore } = yield* select(stateSelector(StateEnum.store));
    yield* put(
      promoActions.setAvailablePromos({
        availablePromos: promosForStore(promos, storeOffers, selectedStore?.id),
        clearCurrentAvaiablePromos: true,
      }),
    );
  } catch (failure) {
    // The error goes to the promo state, which then counts the offers as known, and to the shared
    // error state.
    const error = buildErrorResponse(failure);
    yield* put(promoActions.error(error));
    yield* put(errorActions.setErrorAPIResponse(error));
  }
}

export function* handleSetStoreOfferIdSelected({
  payload: { storeOfferId },
}: ReturnType<typeof promoActions.setStoreOfferIdSelected>) {
  // Either lookup may find nothing. The reducer then ignores the action, and an earlier selection
  // stays.
  const { availablePromos, storeOffers } = yield* select(stateSelector(StateEnum.promo));
  yield* put(
    promoActions.setAvailablePromoSelected({
      selectedAvailablePromo: availablePromos.find((promo) => promo.storeOfferId === storeOfferId),
      selectedAvailablePromoDetails: findOffer(storeOffers, storeOfferId),
    }),
  );
}

export const watchGetStoreOffers = watchLatest(promoActions.getStoreOffers, handleGetStoreOffer);
export const watchSetStoreOfferIdSelected = watchLatest(
  promoActions.setStoreOfferIdSelected,
  handleSetStoreOfferIdSelected,
);

export const promoWatchers = [watchGetStoreOffers, watchSetStoreOfferIdSelected];
