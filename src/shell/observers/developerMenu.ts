import { DevSettings } from 'react-native';

/** Adds an entry to the menu of development builds; elsewhere it does nothing. */
export const addMenuItem = (title: string, action: () => void) =>
  DevSettings.addMenuItem(title, action);
