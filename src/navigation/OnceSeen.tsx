import { IsPageInFront } from '@zor/common/ui/modal/pageInFront';
import { type PropsWithChildren, use, useState } from 'react';

/** What a page shows. By a link customers pass the home page: drawing it would hold theirs up. */
export function OnceSeen({ children }: PropsWithChildren) {
  const isInFront = use(IsPageInFront);
  const [hasBeenSeen, setSeen] = useState(isInFront);
  if (isInFront && !hasBeenSeen) setSeen(true);
  return hasBeenSeen && children;
}
