import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { useEffect } from 'react';

/** Reports a step like a screen; the steps share one route. */
export const useStepView = (name: string) =>
  useEffect(() => AnalyticsInstance?.trackView(name), [name]);
