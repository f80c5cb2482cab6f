import { useAppSelector } from '@zor/common/data/store/hooks';

import { VorlaLoyaltyCard } from './VorlaLoyaltyCard';

export function VorlaLoyaltyCardContainer() {
  const profile = useAppSelector((state) => state.user.profile);
  const loyalty = useAppSelector((state) => state.loyalty.loyalty);
  return (
    <VorlaLoyaltyCard
      firstName={profile?.firstName ?? ''}
      lastName={profile?.lastName ?? ''}
      loyaltyPoints={loyalty?.actualPointsBalance ?? 0}
      zorDollars={loyalty?.actualDollarsBalance ?? 0}
    />
  );
}
