/*
 * Shows the spinning coin artwork, which starts by itself and carries a test id.
 */
import { Animation } from '@zor/common/ui/animation/Animation';
import { coinSpinAnimation } from '@zor/common/ui/artwork/animations';
import { testId } from '@zor/common/ui/testId';

export const CoinAnimation = () => (
  <Animation source={coinSpinAnimation} autoPlay {...testId('coinAnimation')} />
);
