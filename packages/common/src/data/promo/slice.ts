/*
 * Holds the promotion cards, the offers that say where each card is valid, and the cards left for
 * the selected restaurant. Cards and offers arrive separately; the available cards are set by the
 * saga once the offers are loaded, and chosen again here when the restaurant changes. Asking for
 * an offer first records its id, and the modal opens only after the card and the offer have both
 * been found.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PromotionCardData, StoreOffer } from '../../domain/types/config';
import { authActions } from '../auth/slice';
import { storeActions } from '../restaurant/slice';
import { promosForStore } from './promotionChoice';

export interface PromoState {
  promos: PromotionCardData[];
  /** The cards to show for the selected restaurant. */
  availablePromos: PromotionCardData[];
  storeOffers: StoreOffer[];
  /** They have been asked for, and were answered or could not be had. */
  areOffersKnown: boolean;
  /**
   * Set as soon as an offer is asked for, before it is looked up. It can therefore differ from the
   * details below, which keep the last offer that was found; openedOffer compares the two.
   */
  storeOfferIdSelected?: string;
  selectedAvailablePromo?: PromotionCardData;
  selectedAvailablePromoDetails?: StoreOffer;
  isPromotionsModalVisible: boolean;
  error?: unknown;
}

export const initialState: PromoState = {
  promos: [],
  availablePromos: [],
  storeOffers: [],
  areOffersKnown: false,
  isPromotionsModalVisible: false,
};

/**
 * Appends unless told to clear: [a] and [b] give [a, b], or just [b] with clear. Duplicates are
 * kept, so loading the same list twice without clear doubles it.
 */
const addTo = <T>(held: T[], added: T[], clear = false) => (clear ? added : [...held, ...added]);

/** Until the offers have arrived nothing is known to be available. */
const chooseForStore = (state: PromoState, storeId: number) => {
  // Without offers each card would look like one that has no restrictions, and all of them would
  // be shown. The earlier choice stays instead.
  if (state.storeOffers.length === 0) return;
  state.availablePromos = promosForStore(state.promos, state.storeOffers, storeId);
};

const promoSlice = createSlice({
  name: 'promo',
  initialState,
  reducers: {
    setPromoState: (_, { payload }: PayloadAction<PromoState>) => payload,
    setPromos(
      state,
      { payload }: PayloadAction<{ promos: PromotionCardData[]; clearCurrentPromos?: boolean }>,
    ) {
      // This does not choose the available cards again; that waits for the next load of offers or
      // change of restaurant.
      state.promos = addTo(state.promos, payload.promos, payload.clearCurrentPromos);
    },
    setStoreOffers(
      state,
      { payload }: PayloadAction<{ storeOffers: StoreOffer[]; clearCurrentStoreOffers?: boolean }>,
    ) {
      state.storeOffers = addTo(
        state.storeOffers,
        payload.storeOffers,
        payload.clearCurrentStoreOffers,
      );
    },
    // Changes no state; the action is there to start the saga.
    getStoreOffers() {},
    setAvailablePromos(
      state,
      {
        payload,
      }: PayloadAction<{
        availablePromos: PromotionCardData[];
        clearCurrentAvaiablePromos?: boolean;
      }>,
    ) {
      state.availablePromos = addTo(
        state.availablePromos,
        payload.availablePromos,
        payload.clearCurrentAvaiablePromos,
      );
      // Set here and not with the offers themselves, so that the flag turns true only when the
      // cards have been chosen too.
      state.areOffersKnown = true;
    },
    getAvailablePromos() {},
    setStoreOfferIdSelected(
      state,
      { payload }: PayloadAction<{ storeOfferId: string; clearCurrentPromoSelected?: boolean }>,
    ) {
      state.storeOfferIdSelected = payload.storeOfferId;
    },
    setAvailablePromoSelected(
      state,
      {
        payload,
      }: PayloadAction<
        Pick<PromoState, 'selectedAvailablePromo' | 'selectedAvailablePromoDetails'>
      >,
    ) {
      // Both parts are needed. An offer whose card is not available at this restaurant opens
      // nothing and leaves the earlier pair in place.
      if (!payload.selectedAvailablePromo || !payload.selectedAvailablePromoDetails) return;
      state.selectedAvailablePromo = payload.selectedAvailablePromo;
      state.selectedAvailablePromoDetails = payload.selectedAvailablePromoDetails;
      state.isPromotionsModalVisible = true;
    },
    setShowPromotionsModal(
      state,
      { payload }: PayloadAction<{ isPromotionsModalVisible: boolean }>,
    ) {
      state.isPromotionsModalVisible = payload.isPromotionsModalVisible;
    },
    error(state, { payload }: PayloadAction<unknown>) {
      state.error = payload;
      // A failure counts as an answer too, or anything waiting for the flag would wait on after a
      // failed load.
      state.areOffersKnown = true;
    },
  },
  extraReducers: (builder) =>
    builder
      // What marketing offers is chosen for each customer; where it holds is not.
      .addCase(authActions.unsetToken, ({ storeOffers }) => ({ ...initialState, storeOffers }))
      .addCase(storeActions.setStore, (state, { payload }) => chooseForStore(state, payload.id))
      .addCase(storeActions.selectStoreById, (state, { payload }) =>
        chooseForStore(state, Number(payload.storeId)),
      ),
});

export const promoActions = promoSlice.actions;
export const promoReducer = promoSlice.reducer;
