const isSupported = () => 'Notification' in window;

export const checkNotificationPermission = async () =>
  isSupported() && Notification.permission === 'granted';

export const requestNotificationPermission = async () =>
  isSupported() && (await Notification.requestPermission()) === 'granted';
