import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { rememberSession } from '@zor/common/data/http/session';
import { notificationsCenterActions } from '@zor/common/data/notificationsCenter/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import type { BrazeSubscriptionGroupType } from '@zor/common/domain/types/user';
import { requestNotificationPermission } from '@zor/common/platform/permissions/notifications';
import { useLayoutEffect, useState } from 'react';

import { useWhenRaised } from '../useWhenRaised';
import {
  asksForPush,
  changedGroups,
  type Choices,
  readSwitches,
  withoutStored,
} from './subscriptions';

/** The member's subscriptions and what they are about to change. */
export function useSubscriptions(isOpen: boolean, onPushRefused: () => void) {
  const store = useAppStore();
  const { dispatch } = store;
  const { subscriptionGroups, isLoaded, isLoading, isUpdateSuccess } = useAppSelector(
    (state) => state.notificationsCenter,
  );
  const [choices, setChoices] = useState<Choices>({});
  const [shownGroups, setShownGroups] = useState(subscriptionGroups);
  if (shownGroups !== subscriptionGroups) {
    setShownGroups(subscriptionGroups);
    setChoices(withoutStored(choices, subscriptionGroups));
  }
  const switches = readSwitches(subscriptionGroups, choices);
  const changes = changedGroups(subscriptionGroups, switches);

  // After a reload it takes a moment until it is known who is signed in.
  const isWaiting = isLoading || (!isLoaded && !isOpen);

  const load = () => void dispatch(notificationsCenterActions.getNotificationsCenter());
  const clearToast = () => dispatch(userActions.setMessageToast(null));

  // Before the first drawing, which would otherwise show that nothing could be loaded.
  useLayoutEffect(() => {
    if (isOpen) dispatch(notificationsCenterActions.getNotificationsCenter());
  }, [dispatch, isOpen]);
  useWhenRaised(isUpdateSuccess, load);

  return {
    switches,
    isLoading: isWaiting,
    hasChanges: changes.length > 0,
    /** Saving would end subscriptions that were never shown. */
    isUnknown: !isLoaded && !isWaiting,
    load,
    choose: (type: BrazeSubscriptionGroupType) => (isOn: boolean) => {
      setChoices((current) => ({ ...current, [type]: isOn }));
      clearToast();
    },
    save: async () => {
      if (changes.length === 0) return;
      const isSameSession = rememberSession();
      if (asksForPush(changes) && !(await requestNotificationPermission())) {
        onPushRefused();
        return;
      }
      // The system's question may have stayed open while somebody else has signed in.
      if (!isSameSession()) return;
      AnalyticsInstance?.trackEvent(Events.UpdateNotifications, switches);
      dispatch(notificationsCenterActions.updateNotificationsCenter(changes));
    },
    forgetAnswers: () => {
      clearToast();
      dispatch(notificationsCenterActions.reset());
    },
  };
}
