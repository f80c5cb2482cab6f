/*
 * Wraps two sections so that their modules are imported on demand. The props come in as type
 * imports, which vanish at compile time and so load nothing early.
 */
import { PlaceholderSection } from '@zor/common/ui/loading/PlaceholderSection';

import { lazyPart } from '../../navigation/lazyPart';
import type { CurrentRecentOrdersSectionProps } from './cards/CurrentRecentOrdersSection';
import type { RateExperienceContainerProps } from './rating/RateExperienceContainer';

export const CurrentRecentOrdersSection = lazyPart<CurrentRecentOrdersSectionProps>(
  async () => (await import('./cards/CurrentRecentOrdersSection')).CurrentRecentOrdersSection,
  PlaceholderSection,
);

export const RateExperienceContainer = lazyPart<RateExperienceContainerProps>(
  async () => (await import('./rating/RateExperienceContainer')).RateExperienceContainer,
);
