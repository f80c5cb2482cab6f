import { firstOfEach } from '@zor/common/domain/menu/firstOfEach';
import type { PromotionCardData } from '@zor/common/domain/types/config';
import { type ContentCard, engagement } from '@zor/common/platform/engagement';

const typesWithPicture = ['Captioned', 'Classic', 'ImageOnly'];

export const mapContentCardToPromotionCardData = ({
  id,
  type,
  image,
  url,
  extras,
}: ContentCard): PromotionCardData => ({
  id,
  url,
  imageUrl: typesWithPicture.includes(type) ? image : undefined,
  imageWideUrl: extras.imageWideUrl,
  storeOfferId: extras.store_offer_id,
  displayOrder: Number(extras.display_order ?? 0),
});

const cardsFor = (feedType: string, cards: ContentCard[]) =>
  cards
    .filter(({ extras }) => extras.feed_type === feedType)
    .map(mapContentCardToPromotionCardData);

/** The promotions, in the order of the service. */
export const mapPromotionCards = (cards: ContentCard[] = []) => cardsFor('promotion', cards);

/** The slides of the onboarding, in their own order. */
export const onboardingFrom = (cards: ContentCard[]) =>
  removeDuplicateByKey(cardsFor('on_boarding', cards), 'imageUrl').sort(
    (a, b) => (a.displayOrder ?? 0) - (b.displayOrder ?? 0),
  );

/** The newest promotions that the service has. */
export const getPromotionCards = async () => {
  engagement.requestContentCardsRefresh();
  return mapPromotionCards(await engagement.getContentCards().catch(() => []));
};

export const getCachedPromotionCards = async () =>
  mapPromotionCards(await engagement.getCachedContentCards());

/** The first entry for each value of the field. */
export const removeDuplicateByKey = <Entry>(list: Entry[], key: keyof Entry) =>
  firstOfEach(list, (entry) => entry[key]);
