import * as Notifications from 'expo-notifications';

export const checkNotificationPermission = async () => {
  try {
    return (await Notifications.getPermissionsAsync()).granted;
  } catch {
    return false;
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
