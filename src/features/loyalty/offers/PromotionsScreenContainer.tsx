import { openedOffer } from '@zor/common/data/promo/promotionChoice';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { attribution } from '@zor/common/platform/attribution';
import { openLink } from '@zor/common/platform/links';
import { useEffect } from 'react';

import { goBack } from '../../../navigation/navigate';
import { PromotionsScreen } from './PromotionsScreen';

export function PromotionsScreenContainer() {
  const offer = useAppSelector((state) => openedOffer(state.promo));
  const isMissing = !offer;
  useEffect(() => {
    if (isMissing) goBack();
  }, [isMissing]);
  if (!offer) return null;

  const { btnLink, terms } = offer;
  return (
    <PromotionsScreen
      {...offer}
      openURL={() => terms?.linkUrl && void openLink(terms.linkUrl)}
      onMainButtonPressed={() => {
        goBack();
        if (btnLink) attribution.openURL(btnLink);
      }}
    />
  );
}
