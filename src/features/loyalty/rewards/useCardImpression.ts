import { engagement } from '@zor/common/platform/engagement';
import { useEffect, useRef } from 'react';

/** The engagement service learns when the customer first sees a marketing card. */
export function useCardImpression(cardId: string, isSeen: boolean) {
  const wasSeen = useRef(false);
  useEffect(() => {
    if (!isSeen || wasSeen.current) return;
    wasSeen.current = true;
    engagement.logContentCardImpression(cardId);
  }, [isSeen, cardId]);
}
