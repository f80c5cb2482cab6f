import { Linking } from 'react-native';

import { appState } from '../appState';
import { takeReloadMark } from '../liveUpdates/reloadMark';
import { operatingSystem } from '../operatingSystem';
import { createFeed } from '../recorder';

const systemLinks = createFeed<string>();
let lastUrl: string | undefined;
let listener: object | undefined;

const readStartLink = async () => {
  lastUrl = undefined;
  // It stays: iPhones drop a link while nobody listens.
  listener ??= Linking.addEventListener('url', ({ url }) => {
    lastUrl = url;
    systemLinks.send(url);
  });
  const [isFollowed, url] = await Promise.all([takeReloadMark(), Linking.getInitialURL()]);
  // Android reports a link both ways that arrives at this very moment.
  if (url && !isFollowed && url !== lastUrl) systemLinks.send(url);
};
let startLink: Promise<void> | undefined;

/** Settles after the link that started the app was opened, if somebody listened before. */
export const startLinkRead = () => (startLink ??= readStartLink());

/** Links that the operating system hands to the app, among them the one that started it. */
export const hearSystemLinks = (open: (url: string) => void) => {
  systemLinks.subscribe(open);
  return startLinkRead();
};

/** When Android closes the window of an app that lives on, the next one has a link of its own. */
export const forgetStartLink = () => {
  const isClosed = operatingSystem.name === 'android' && appState.current() === 'background';
  if (isClosed) startLink = undefined;
};

/** Phones tell it too late. */
export const hasStartLink = () => false;
