import { promoActions } from '@zor/common/data/promo/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { attribution } from '@zor/common/platform/attribution';
import { useEffect } from 'react';

import { promotionsFrom } from './contentCards';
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
    const promotions = promotionsFrom(cards);
    if (!promotions.length) return;
    dispatch(promoActions.setPromos({ promos: promotions, clearCurrentPromos: true }));
  });

  useEffect(() => {
    if (promos.length) dispatch(promoActions.getStoreOffers());
  }, [dispatch, promos]);

  return (
    <PromotionsCarousel promotionsContentCards={availablePromos} promotionTapped={openInApp} />
  );
}
