import type { World } from '../world';

const OFFERS = [
  {
    brazeOfferId: 'offer-tacos',
    picture: 'offer-tacos',
    title: 'TACO TUESDAY',
    subTitle: ['Three tacos, one price'],
    sections: [
      { title: 'How to get it', description: ['Open the menu', 'Choose 3 Tacos'] },
      { description: ['Tuesdays only.'] },
    ],
  },
  {
    brazeOfferId: 'offer-feast',
    picture: 'offer-feast',
    title: 'FEAST FOR TWO',
    subTitle: ['Two mains and a bag of chips'],
    sections: [
      { title: 'How to get it', description: ['Open the menu', 'Choose Feast for Two'] },
      { description: ['Every day, all day.'] },
    ],
  },
];

/** The first restaurants of the region take part; the offers lead to the first of them. */
export function storeOffers(world: World, address: string) {
  const participatingStores = world.restaurants.slice(0, 3).map((restaurant) => restaurant.id);
  return OFFERS.map(({ picture, ...offer }) => ({
    ...offer,
    participatingStores,
    alwaysShow: false,
    image: `${address}/images/${picture}.svg`,
    terms: { linkUrl: 'https://example.com/terms', linkText: 'Terms apply' },
    btnText: 'ORDER NOW',
    btnLink: `dedori://Menu?storeId=${participatingStores[0]}`,
  }));
}
