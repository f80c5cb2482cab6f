import type { PromotionCardData, StoreOffer } from '../../domain/types/config';

export const findOffer = (offers: StoreOffer[], storeOfferId?: string) =>
  offers.find(({ brazeOfferId }) => brazeOfferId === storeOfferId);

/** The cards to show while that restaurant is selected, or none is. */
export const promosForStore = (
  promos: PromotionCardData[],
  offers: StoreOffer[],
  storeId?: number,
) =>
  promos.filter(({ storeOfferId }) => {
    const offer = findOffer(offers, storeOfferId);
    return (
      !offer ||
      offer.alwaysShow ||
      (storeId !== undefined && !!offer.participatingStores?.includes(storeId))
    );
  });
