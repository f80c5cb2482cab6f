/*
 * Shows the promotions that hold at the selected restaurant, or an empty room of the same height
 * while they are awaited. Content cards are mapped, freed of duplicates and put into the store;
 * that change triggers the request for the restaurant's offers, and the section draws the
 * available promotions from the store. The room size comes from usePromotionsRoom, which is told
 * how many there are and whether the answer is final.
 */
import { promoActions } from '@zor/common/data/promo/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import type { PromotionCardData } from '@zor/common/domain/types/config';
import { openOffer } from '@zor/common/platform/links';
import { t } from '@zor/common/texts';
import { Carousel } from '@zor/common/ui/carousel/Carousel';
import { Pagination } from '@zor/common/ui/carousel/Pagination';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { SectionHeader } from '@zor/common/ui/content/SectionHeader';
import { testId } from '@zor/common/ui/testId';
import { Spacing } from '@zor/common/ui/theme/scales';
import { CAROUSEL_SIZES } from '@zor/common/ui/theme/styles';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PromotionCard } from '../../loyalty/rewards/PromotionCard';
import { mapPromotionCards, removeDuplicateByKey } from './contentCards';
import { useContentCards } from './useContentCards';
import { usePromotionsRoom } from './usePromotionsRoom';

/**
 * Shared by the carousel and the room, so the page does not jump when one replaces the other.
 */
const CAROUSEL_HEIGHT = CAROUSEL_SIZES.ADAPTIVE + Spacing.Thin;

interface PromotionsCarouselProps {
  promotionsContentCards: PromotionCardData[];
  /**
   * Receives the url of the card, which may be undefined.
   */
  promotionTapped: (url?: string) => void;
}

export function PromotionsCarousel({
  promotionsContentCards: promotions,
  promotionTapped,
}: PromotionsCarouselProps) {
  const [activeIndex, setActiveIndex] = useState(0);
  // Has to stay below the hook, since React needs the same hooks on each render. The header
  // disappears together with the cards.
  if (!promotions.length) return null;
  return (
    <View>
      <SectionHeader title={t('Dashboard:promoTitle')} />
      <Carousel
        slides={promotions}
        height={CAROUSEL_HEIGHT}
        setCurrentSlide={setActiveIndex}
        renderSlide={({ id, imageUrl, url }, index) => (
          <PromotionCard
            key={id}
            id={id}
            imageUrl={imageUrl}
            url={url}
            active={index === activeIndex}
            onCardTapped={promotionTapped}
          />
        )}
      />
      <Pagination length={promotions.length} activeIndex={activeIndex} />
    </View>
  );
}

/** As high as the carousel with as many promotions. */
const PromotionsRoom = ({ count }: { count: number }) => (
  <View aria-hidden {...testId('PromotionsRoom')}>
    <SectionHeader title={t('Dashboard:promoTitle')} />
    <View style={styles.room}>
      <CardSticker>
        <View style={styles.card} />
      </CardSticker>
    </View>
    <Pagination length={count} activeIndex={0} />
  </View>
);

const openInApp = (url?: string) => {
  // A promotion without a url can be tapped, but nothing opens.
  if (url) openOffer(url);
};

/** What marketing offers at the selected restaurant. */
export function PromotionsSection() {
  const dispatch = useAppDispatch();
  const { promos, availablePromos, areOffersKnown } = useAppSelector((state) => state.promo);
  // Tells a final "nothing" from "not heard yet"; both look like an empty list in the store.
  const [hasNone, setHasNone] = useState(false);

  useContentCards((cards) => {
    const promotions = mapPromotionCards(cards).map(({ displayOrder, ...promotion }) => promotion);
    // Returns before the dispatch, so an update without promotions leaves those in the store as
    // they are.
    if (!promotions.length) return setHasNone(true);
    // Cards without a picture share the value undefined, so only the first of them is kept.
    const promos = removeDuplicateByKey(promotions, 'imageUrl');
    dispatch(promoActions.setPromos({ promos, clearCurrentPromos: true }));
  });

  // Depends on the received promotions and not on the available ones, so the answer to the request
  // does not set off another request.
  useEffect(() => {
    if (promos.length) dispatch(promoActions.getStoreOffers());
  }, [dispatch, promos]);

  // The second argument ends the wait: either marketing sent no promotion or the offers of the
  // restaurant are known.
  const expected = usePromotionsRoom(availablePromos.length, hasNone || areOffersKnown);
  // With none available and 2 expected, a room with two dots is drawn. With none available and 0
  // expected, the carousel gets an empty list and draws nothing.
  return availablePromos.length === 0 && expected > 0 ? (
    <PromotionsRoom count={expected} />
  ) : (
    <PromotionsCarousel promotionsContentCards={availablePromos} promotionTapped={openInApp} />
  );
}

const styles = StyleSheet.create({
  room: { height: CAROUSEL_HEIGHT, paddingHorizontal: Spacing.Light },
  card: { height: CAROUSEL_SIZES.ADAPTIVE },
});
