import { engagement } from '@zor/common/platform/engagement';
import { t } from '@zor/common/texts';

import { BannerCard } from './BannerCard';
import { useCardImpression } from './useCardImpression';

interface PromotionCardProps {
  /** Of the content card. */
  id: string;
  imageUrl?: string;
  url?: string;
  /** In the middle of its carousel: the customer sees it. */
  active: boolean;
  onCardTapped: (url?: string) => void;
}

/** A promotion's banner. The engagement service learns when it is first seen, and of each press. */
export function PromotionCard({ id, imageUrl, url, active, onCardTapped }: PromotionCardProps) {
  useCardImpression(id, active);
  return (
    <BannerCard
      id={`PromotionCard-${id}`}
      label={t('Dashboard:promoTitle')}
      imageUrl={imageUrl}
      onPress={() => {
        engagement.logContentCardClicked(id);
        onCardTapped(url);
      }}
    />
  );
}
