import { Linking } from 'react-native';

import { isReload } from '../liveUpdates/reloadMark';

const readStartLink = async () => {
  const [isFollowed, url] = await Promise.all([isReload(), Linking.getInitialURL()]);
  return isFollowed ? null : url;
};
let startLink: Promise<string | null> | undefined;
let isStartLinkOpened = false;

/** Settles after the link that started the app was opened, if somebody listened before. */
export const startLinkRead = () => (startLink ??= readStartLink());

/** Links that the operating system hands to the app, among them the one that started it. */
export const subscribeToSystemLinks = (open: (url: string) => void) => {
  let isSubscribed = true;
  let lastUrl: string | undefined;
  startLinkRead().then((url) => {
    if (!url || !isSubscribed || isStartLinkOpened) return;
    isStartLinkOpened = true;
    // Android reports a link both ways that arrives at this very moment.
    if (url !== lastUrl) open(url);
  });
  const subscription = Linking.addEventListener('url', ({ url }) => {
    lastUrl = url;
    open(url);
  });
  return () => {
    isSubscribed = false;
    subscription.remove();
  };
};

/** Phones tell it too late. */
export const hasStartLink = () => false;
