import branch, { BranchEvent, type BranchSubscriptionEvent } from 'react-native-branch';
import { Linking } from 'react-native';

import type { Vendor } from '../recorder';
import { links, vendorLinks } from './index';
import type { Attribution } from './types';

/** A link that started a closed iPhone may arrive without its data; it is then opened again. */
const REPORT_TIMEOUT_MS = 3000;

const isVendorLink = (url: string) =>
  /^https:\/\/[\w-]+\.(test-)?app\.link\//.test(url) || /^https:\/\/bnc\.lt\//.test(url);

let lastClick: number | undefined;

/** Each return to the app reports its last link once more. */
const receive = ({ error, params }: BranchSubscriptionEvent) => {
  const click = params?.['+click_timestamp'];
  if (error || !params?.['+clicked_branch_link'] || click === lastClick) return;
  lastClick = click;
  vendorLinks.send({ error: null, params });
};

const openUnreported = (url: string | null) => {
  if (!url || !isVendorLink(url)) return;
  const clickBefore = lastClick;
  setTimeout(() => {
    if (lastClick === clickBefore) branch.openURL(url);
  }, REPORT_TIMEOUT_MS);
};

const operations: Vendor<Attribution> = {
  createShortLink: async (content, feature) => {
    const { canonicalIdentifier, title, contentDescription, customMetadata } = content;
    const subject = await branch.createBranchUniversalObject(canonicalIdentifier, {
      title,
      contentDescription,
      contentMetadata: { customMetadata },
    });
    const { url } = await subject.generateShortUrl({ feature });
    return url;
  },
  logBranchEvent: async (canonicalIdentifier, eventName, customData = {}) => {
    const subject = await branch.createBranchUniversalObject(canonicalIdentifier, {
      contentMetadata: { customMetadata: customData },
    });
    await new BranchEvent(eventName, subject, { customData }).logEvent();
  },
};

export const startBranch = async (_key: string) => {
  branch.subscribe({ onOpenComplete: receive });
  links.subscribe((url) => {
    if (isVendorLink(url)) branch.openURL(url);
  });
  Linking.addEventListener('url', ({ url }) => openUnreported(url));
  void Linking.getInitialURL().then(openUnreported);
  return operations;
};
