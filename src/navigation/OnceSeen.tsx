import { IsPageInFront } from '@zor/common/ui/modal/pageInFront';
import { type PropsWithChildren, use, useState } from 'react';

import { linkedScreen } from './linkedScreen';

/** What the home page shows. Whoever has come for another screen passes it: drawing it would hold theirs up. */
export function OnceSeen({ children }: PropsWithChildren) {
  const isInFront = use(IsPageInFront);
  const [hasBeenSeen, setSeen] = useState(!linkedScreen);
  if (isInFront && !hasBeenSeen) setSeen(true);
  return hasBeenSeen && children;
}
