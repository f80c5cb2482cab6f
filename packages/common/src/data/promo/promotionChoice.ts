import type { PromotionCardData, StoreOffer } from '../../domain/types/config';

export const findOffer = (offers: StoreOffer[], storeOfferId?: string) =>
  offers.find(({ brazeOfferId }) => brazeOfferId === storeOfferId);

/** The offer that was asked for; none when the app lacks it, whatever was opened before. */
export const openedOffer = ({
  selectedAvailablePromoDetails: details,
  storeOfferIdSelected,
}: {
  selectedAvailablePromoDetails?: StoreOffer;
  storeOfferIdSelected?: string;
}) => (details?.brazeOfferId === storeOfferIdSelected ? details : undefined);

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
