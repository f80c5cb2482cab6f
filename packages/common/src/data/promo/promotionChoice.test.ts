/*
 * Checks which promotion cards are shown for a restaurant and which offer counts as opened. The
 * choice is tested first as a plain function and then through the reducer, which makes it again
 * when the restaurant changes. The tests share one list of offers and one of cards.
 */
import type { PromotionCardData, StoreOffer } from '../../domain/types/config';
import type { StoreRecord } from '../../domain/types/restaurant';
import { storeActions } from '../restaurant/slice';
import { openedOffer, promosForStore } from './promotionChoice';
import { initialState, promoReducer } from './slice';

const offers = [
  { brazeOfferId: 'always', alwaysShow: true },
  { brazeOfferId: 'some', participatingStores: [12] },
  { brazeOfferId: 'nowhere', participatingStores: [] },
] as unknown as StoreOffer[];

/**
 * The card 'unknown' has no offer in the list above, and such a card is shown everywhere.
 */
const promos = ['unknown', 'always', 'some', 'nowhere'].map((storeOfferId) => ({
  id: storeOfferId,
  storeOfferId,
}));

// Only 'some' depends on the restaurant: it lists 12, so 5 gets the same cards as no restaurant at
// all.
it.each([
  [undefined, ['unknown', 'always']],
  [12, ['unknown', 'always', 'some']],
  [5, ['unknown', 'always']],
])('at restaurant %s shows %j', (storeId, expected) => {
  expect(promosForStore(promos, offers, storeId).map(({ id }) => id)).toEqual(expected);
});

it('chooses anew when another restaurant is selected', () => {
  const held = { ...initialState, promos: promos as PromotionCardData[], storeOffers: offers };
  const idsAfter = (action: Parameters<typeof promoReducer>[1]) =>
    promoReducer(held, action).availablePromos.map(({ id }) => id);
  // The held state starts with no available cards, so 'some' can only come from the choice this
  // action makes.
  expect(idsAfter(storeActions.setStore({ id: 12 } as StoreRecord))).toContain('some');
  // The id is text here, and the reducer has to turn '5' into a number before it can be compared
  // with the lists.
  expect(idsAfter(storeActions.selectStoreById({ storeId: '5' }))).not.toContain('some');
});

it('shows no earlier offer when another one was asked for', () => {
  const opened = { selectedAvailablePromoDetails: offers[0], storeOfferIdSelected: 'always' };
  expect(openedOffer(opened)).toBe(offers[0]);
  expect(openedOffer({ ...opened, storeOfferIdSelected: 'gone' })).toBeUndefined();
});
