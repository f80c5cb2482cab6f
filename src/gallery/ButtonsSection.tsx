/*
 * Counts the presses of both button groups in one state, so the number at the top shows whether a
 * pressed button really called its handler.
 */
import { AppText } from '@zor/common/ui/text/AppText';
import { CommonTypography } from '@zor/common/ui/theme/typography';
import { useState } from 'react';

import { LightButtons } from './LightButtons';
import { PrimaryButtons } from './PrimaryButtons';

export const ButtonsSection = () => {
  const [presses, setPresses] = useState(0);
  // The updater form counts from the latest state, so several presses in one batch all count.
  const press = () => setPresses((count) => count + 1);
  return (
    <>
      <AppText testID="presses" style={CommonTypography.body}>{`Presses: ${presses}`}</AppText>
      <PrimaryButtons press={press} />
      <LightButtons press={press} />
    </>
  );
};
