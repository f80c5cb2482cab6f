import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { RuntimeConfig } from '@zor/common/platform/config';
import { engagement } from '@zor/common/platform/engagement';
import { setAppIconBadgeCount } from '@zor/common/platform/iconBadge';
import { identifyDatadogUser } from '@zor/common/platform/monitoring';
import { survey } from '@zor/common/platform/survey';
import { useEffect, useEffectEvent } from 'react';

/** Tells the outside services, and the app's icon, who uses the app and where. */
export function useHomeReports() {
  const { isAuthSuccess, isSessionKnown, currentUser } = useAppSelector((state) => state.login);
  const isBrazeInitialised = useAppSelector((state) => state.user.isBrazeInitialised);
  const selectedName = useAppSelector((state) => state.store.selectedStore?.name);
  const nearestName = useAppSelector((state) => state.analytics.localZor);
  const rewardsCount = useAppSelector((state) => state.loyalty.rewards.length);

  const reportHome = useEffectEvent(() => {
    AnalyticsInstance?.trackEvent(Events.Dashboard, {
      local_zor: selectedName,
      logged_in: isAuthSuccess,
    });
    engagement.requestImmediateDataFlush();
  });
  const canReport = isBrazeInitialised && isSessionKnown;
  useEffect(() => {
    if (canReport) reportHome();
  }, [canReport]);

  useEffect(() => {
    if (!currentUser) return;
    survey.identify({ email: currentUser.email, braze_id: currentUser.brazeId ?? '' });
  }, [currentUser]);

  useEffect(() => {
    void identifyDatadogUser((isAuthSuccess && currentUser) || {}, RuntimeConfig.sessionId);
  }, [isAuthSuccess, currentUser]);

  useEffect(() => {
    if (!nearestName || !isAuthSuccess || !isBrazeInitialised) return;
    AnalyticsInstance?.setCustomAttribute('last_closest_store', nearestName);
  }, [nearestName, isAuthSuccess, isBrazeInitialised]);

  useEffect(() => {
    void setAppIconBadgeCount(isAuthSuccess ? rewardsCount : 0);
  }, [isAuthSuccess, rewardsCount]);
}
