import type { StoreOffer } from '../../domain/types/config';
import { openedOffer, promosForStore } from './promotionChoice';

const offers = [
  { brazeOfferId: 'always', alwaysShow: true },
  { brazeOfferId: 'some', participatingStores: [12] },
  { brazeOfferId: 'nowhere', participatingStores: [] },
] as unknown as StoreOffer[];

const promos = ['unknown', 'always', 'some', 'nowhere'].map((storeOfferId) => ({
  id: storeOfferId,
  storeOfferId,
}));

it.each([
  [undefined, ['unknown', 'always']],
  [12, ['unknown', 'always', 'some']],
  [5, ['unknown', 'always']],
])('at restaurant %s shows %j', (storeId, expected) => {
  expect(promosForStore(promos, offers, storeId).map(({ id }) => id)).toEqual(expected);
});

it('shows no earlier offer when another one was asked for', () => {
  const opened = { selectedAvailablePromoDetails: offers[0], storeOfferIdSelected: 'always' };
  expect(openedOffer(opened)).toBe(offers[0]);
  expect(openedOffer({ ...opened, storeOfferIdSelected: 'gone' })).toBeUndefined();
});
