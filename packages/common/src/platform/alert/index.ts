import { Alert, type AlertButton } from 'react-native';

export type { AlertButton } from 'react-native';

/** Asks through the system's own dialog. */
export const showAlert = (title: string, message: string, buttons: AlertButton[]) =>
  Alert.alert(title, message, buttons);
