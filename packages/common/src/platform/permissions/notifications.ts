import * as Notifications from 'expo-notifications';

/** Nothing when nobody can tell. */
export const checkNotificationPermission = async (): Promise<boolean | undefined> => {
  try {
    return (await Notifications.getPermissionsAsync()).granted;
  } catch {
    return undefined;
  }
};

/** The system asks only while the customer has not refused. */
export const requestNotificationPermission = async () => {
  try {
    const ios = { allowAlert: true, allowSound: true, allowBadge: false };
    return (await Notifications.requestPermissionsAsync({ ios })).granted;
  } catch {
    return false;
  }
};
