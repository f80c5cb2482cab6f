import { Linking } from 'react-native';

let isStartLinkOpened = false;

/** Links that the operating system hands to the app, among them the one that started it. */
export const subscribeToSystemLinks = (open: (url: string) => void) => {
  let isSubscribed = true;
  Linking.getInitialURL().then((url) => {
    if (!url || !isSubscribed || isStartLinkOpened) return;
    isStartLinkOpened = true;
    open(url);
  });
  const subscription = Linking.addEventListener('url', ({ url }) => open(url));
  return () => {
    isSubscribed = false;
    subscription.remove();
  };
};

/** Settles after the link that started the app was opened, if somebody listened before. */
export const startLinkRead = () => Linking.getInitialURL();

/** Phones tell it too late. */
export const hasStartLink = () => false;
