import * as Notifications from 'expo-notifications';

/** The badge needs no permission of its own. */
export const requestAppIconBadgePermission = () => {};

/** True at once: the badge is set without waiting, and keeps its old number when that fails. */
export const setAppIconBadgeCount = async (count: number) => {
  requestAppIconBadgePermission();
  Notifications.setBadgeCountAsync(count).catch(() => false);
  return true;
};

export const getAppIconBadgeCount = () => Notifications.getBadgeCountAsync();
