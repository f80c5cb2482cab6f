/*
 * Pairs each kind of outside report with a sample and a send function that takes text. Links are
 * sent as typed, while messages and cards are parsed first, so malformed JSON throws to the caller
 * before anything is sent.
 */
import { links } from '@zor/common/platform/attribution';
import { contentCards, inAppMessages } from '@zor/common/platform/engagement';

import { picture } from './sampleCards';

const cards = [
  {
    id: 'tacos',
    type: 'Classic',
    image: picture('offer-tacos'),
    url: 'dedori://Promo?storeOfferId=offer-tacos',
    extras: { feed_type: 'promotion', store_offer_id: 'offer-tacos' },
  },
  {
    id: 'welcome',
    type: 'Classic',
    image: picture('offer-feast'),
    extras: { feed_type: 'on_boarding', display_order: '1' },
  },
];

/** What the outside services can be made to report, each with a sample to start from. */
export const feeds = {
  link: { sample: 'dedori://Menu?storeId=12', send: links.send },
  'in-app message': {
    sample: { message: 'A free burrito is waiting', extras: { feed_type: 'rewards' } },
    // Only the JSON syntax is checked; the parsed value goes on without a look at its shape.
    send: (text: string) => inAppMessages.send(JSON.parse(text)),
  },
  'content cards': { sample: cards, send: (text: string) => contentCards.send(JSON.parse(text)) },
};
