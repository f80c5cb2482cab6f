import { FeatureFlags, IfFeatureEnabled } from '@zor/common/platform/featureFlags';
import type { ReactNode } from 'react';

/** Shows its content only where coffees earn stamps. */
export const CoffeeLoyaltyFeatureFlag = ({ children }: { children: ReactNode }) => (
  <IfFeatureEnabled feature={FeatureFlags.COFFEE_LOYALTY}>{children}</IfFeatureEnabled>
);
