/*
 * Listens for content cards once Braze is initialised and hands each update to the newest
 * callback.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { type ContentCard, engagement } from '@zor/common/platform/engagement';
import { useEffect, useEffectEvent } from 'react';

/** Each update brings all marketing cards of the customer. */
export function useContentCards(onUpdate: (cards: ContentCard[]) => void) {
  const isBrazeInitialised = useAppSelector((state) => state.user.isBrazeInitialised);
  // Callers pass a new function on each render; this avoids subscribing again.
  const update = useEffectEvent(onUpdate);
  useEffect(
    () =>
      isBrazeInitialised ? engagement.subscribeToContentCards((cards) => update(cards)) : undefined,
    [isBrazeInitialised],
  );
}
