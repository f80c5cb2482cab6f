import { useState } from 'react';

/** A heart that turns at once, and back when the change failed. */
export function useFavouriteHeart(isFavourite: boolean, hasFailed: boolean) {
  const [isSet, setHeart] = useState(isFavourite);
  const [known, setKnown] = useState({ isFavourite, hasFailed });
  if (known.isFavourite !== isFavourite || known.hasFailed !== hasFailed) {
    setKnown({ isFavourite, hasFailed });
    // That a new attempt ends the last failure turns nothing back.
    if (known.isFavourite !== isFavourite || hasFailed) setHeart(isFavourite);
  }
  return [isSet, setHeart] as const;
}
