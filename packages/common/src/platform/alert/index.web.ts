import type { AlertButton } from 'react-native';

/** A browser's own dialog has only two answers: cancel, and everything else. */
export const alertPolyfill = (title: string, message: string, buttons: AlertButton[]) => {
  const isConfirmed = globalThis.confirm([title, message].filter(Boolean).join('\n'));
  buttons.find(({ style }) => (style === 'cancel') !== isConfirmed)?.onPress?.();
};

export const showAlert = alertPolyfill;
