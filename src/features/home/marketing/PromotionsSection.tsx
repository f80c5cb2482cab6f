import { promoActions } from '@zor/common/data/promo/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { attribution } from '@zor/common/platform/attribution';
import { useEffect } from 'react';

import { mapPromotionCards, removeDuplicateByKey } from './contentCards';
import { PromotionsCarousel } from './PromotionsCarousel';
import { useContentCards } from './useContentCards';

const openInApp = (url?: string) => {
  if (url) attribution.openURL(url);
};

/** What marketing offers at the selected restaurant. */
export function PromotionsSection() {
  const dispatch = useAppDispatch();
  const { promos, availablePromos } = useAppSelector((state) => state.promo);

  useContentCards((cards) => {
    const promotions = mapPromotionCards(cards).map(({ displayOrder, ...promotion }) => promotion);
    if (!promotions.length) return;
    const promos = removeDuplicateByKey(promotions, 'imageUrl');
    dispatch(promoActions.setPromos({ promos, clearCurrentPromos: true }));
  });

  useEffect(() => {
    if (promos.length) dispatch(promoActions.getStoreOffers());
  }, [dispatch, promos]);

  return (
    <PromotionsCarousel promotionsContentCards={availablePromos} promotionTapped={openInApp} />
  );
}
