import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { useState } from 'react';

import { isFoodAtRisk, isRewardWasted } from './payWarnings';

/** The customer confirms each warning once; then presses pay again. */
export function usePayWarnings() {
  const { getState } = useAppStore();
  const [isFreshFoodWarningVisible, setFreshFoodWarning] = useState(false);
  const [freshFoodWarningConfirmed, setFreshFoodConfirmed] = useState(false);
  const [isRewardWarningPending, setRewardWarningPending] = useState(false);
  const [rewardWarningConfirmed, setRewardConfirmed] = useState(false);

  const isOrderLoading = useAppSelector((state) => state.order.getOrderLoading);
  // The next order may well have another total.
  if (isOrderLoading && isRewardWarningPending) setRewardWarningPending(false);

  return {
    /** Shows the warning that is due; false when there is none. */
    warn: () => {
      const state = getState();
      const isRewardDue = isRewardWasted(state) && !rewardWarningConfirmed;
      const isFreshFoodDue = isFoodAtRisk(state) && !freshFoodWarningConfirmed;
      setFreshFoodWarning(isFreshFoodDue);
      setRewardWarningPending(isRewardDue);
      return isFreshFoodDue || isRewardDue;
    },
    freshFood: {
      isVisible: isFreshFoodWarningVisible,
      setFreshFoodWarning,
      onConfirm: () => {
        if (!isRewardWarningPending) setFreshFoodConfirmed(true);
      },
      /** The customer pays later, and is asked about the reward then. */
      onGiveUp: () => setRewardWarningPending(false),
    },
    reward: {
      isVisible: isRewardWarningPending && !isFreshFoodWarningVisible,
      setShowRewardWarning: setRewardWarningPending,
      onConfirm: () => setRewardConfirmed(true),
    },
  };
}
