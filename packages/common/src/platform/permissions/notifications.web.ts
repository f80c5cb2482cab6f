const isSupported = () => 'Notification' in window;

/** Nothing in a browser without notifications, as there is nothing to grant. */
export const checkNotificationPermission = async (): Promise<boolean | undefined> =>
  isSupported() ? Notification.permission === 'granted' : undefined;

export const requestNotificationPermission = async () =>
  isSupported() && (await Notification.requestPermission()) === 'granted';
