const isSupported = () => 'Notification' in window;

/** Browsers get no push messages from us, so there is nothing to grant. */
export const checkNotificationPermission = async (): Promise<boolean | undefined> => undefined;

export const requestNotificationPermission = async () =>
  isSupported() && (await Notification.requestPermission()) === 'granted';
