/*
 * Checks how content cards become promotions and onboarding slides: which are picked, which count
 * as duplicates and in what order they come out.
 */
import type { ContentCard } from '@zor/common/platform/engagement';

import { mapPromotionCards, onboardingFrom, removeDuplicateByKey } from './contentCards';

/**
 * The values are spread last, so a test can override the type or the picture.
 */
const card = (id: string, extras: ContentCard['extras'], values: Partial<ContentCard> = {}) => ({
  id,
  type: 'Classic',
  image: `${id}.png`,
  extras,
  ...values,
});
const ids = (cards: { id: string }[]) => cards.map(({ id }) => id).join(' ');

// The card "again" repeats b.png and is dropped. Both Control cards lose their picture in the
// mapping, so the second counts as a duplicate of the first. b stays ahead of a although its
// display_order is higher.
it('takes each picture of the promotions once, and of cards without one only the first', () => {
  const promotion = { feed_type: 'promotion', display_order: '2' };
  const cards = mapPromotionCards([
    card('b', promotion, { url: 'dedori://Menu' }),
    card('a', { ...promotion, display_order: '1', store_offer_id: 'o-1' }),
    card('again', promotion, { image: 'b.png' }),
    card('unknown', promotion, { type: 'Control' }),
    card('unknown too', promotion, { type: 'Control' }),
    card('slide', { feed_type: 'on_boarding' }),
    card('other', {}),
  ]);
  const promotions = removeDuplicateByKey(cards, 'imageUrl');
  expect(ids(promotions)).toBe('b a unknown');
  expect(promotions[0]).toMatchObject({ imageUrl: 'b.png', url: 'dedori://Menu' });
  expect(promotions[1].storeOfferId).toBe('o-1');
  expect(promotions[2].imageUrl).toBeUndefined();
});

// The places are compared as numbers: none counts as 0, then 9, then 10. As text, 10 would come
// before 9.
it('brings the slides of the onboarding in order, those without a place first', () => {
  const slide = (id: string, place?: string) =>
    card(id, { feed_type: 'on_boarding', display_order: place });
  expect(ids(onboardingFrom([slide('c', '10'), slide('a'), slide('b', '9')]))).toBe('a b c');
});
