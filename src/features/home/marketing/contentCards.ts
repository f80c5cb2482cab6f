import { firstOfEach } from '@zor/common/domain/menu/firstOfEach';
import type { PromotionCardData } from '@zor/common/domain/types/config';
import type { ContentCard } from '@zor/common/platform/engagement';

/** What a marketing card is for. */
type FeedType = 'promotion' | 'on_boarding';

const typesWithPicture = ['Captioned', 'Classic', 'ImageOnly'];

const toCardData = ({ id, type, image, url, extras }: ContentCard): PromotionCardData => ({
  id,
  url,
  imageUrl: typesWithPicture.includes(type) ? image : undefined,
  imageWideUrl: extras.imageWideUrl,
  storeOfferId: extras.store_offer_id,
  displayOrder: Number(extras.display_order ?? 0),
});

const cardsFor = (feedType: FeedType, cards: ContentCard[]) =>
  firstOfEach(
    cards.filter(({ extras }) => extras.feed_type === feedType).map(toCardData),
    ({ imageUrl }) => imageUrl,
  );

/** The promotions, in the order of the service. */
export const promotionsFrom = (cards: ContentCard[]): PromotionCardData[] =>
  cardsFor('promotion', cards).map(({ displayOrder, ...promotion }) => promotion);

/** The slides of the onboarding, in their own order. */
export const onboardingFrom = (cards: ContentCard[]) =>
  cardsFor('on_boarding', cards).sort((a, b) => (a.displayOrder ?? 0) - (b.displayOrder ?? 0));
