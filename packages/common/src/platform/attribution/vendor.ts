import branch, { BranchEvent, type BranchSubscriptionEvent } from 'react-native-branch';

import { operatingSystem } from '../operatingSystem';
import type { Vendor } from '../recorder';
import { getValueFromAsyncStorage, saveValueInAsyncStorage } from '../storage';
import { links, vendorLinks } from './index';
import { hearSystemLinks } from './systemLinks';
import type { Attribution } from './types';

const isVendorLink = (url: string) =>
  /^https:\/\/[\w-]+\.(test-)?app\.link\//.test(url) || /^https:\/\/bnc\.lt\//.test(url);

const LAST_CLICK_KEY = 'lastLinkClick';
let lastClick: string | null;
/** A link whose data has not come yet. */
let unreported: string | undefined;

/** Each return to the app reports its last link once more, also after a restart. */
const receive = ({ error, params }: BranchSubscriptionEvent) => {
  const click = String(params?.['+click_timestamp']);
  if (error || !params?.['+clicked_branch_link'] || click === lastClick) return;
  lastClick = click;
  unreported = undefined;
  void saveValueInAsyncStorage(LAST_CLICK_KEY, click);
  if (!isSecondReport(String(params['~referring_link']))) vendorLinks.send({ error: null, params });
};

/** A link that started a closed iPhone may arrive without its data; it is then opened again. */
const REPORT_TIMEOUT_MS = 3000;

/** Links that were opened again, and whether they have been reported since. */
const openedAgain = new Map<string, boolean>();
const withoutQuery = (url: string) => url.split('?')[0];

/** The data may only have been late: then it comes twice, as two clicks. */
const isSecondReport = (url: string) => {
  const link = withoutQuery(url);
  const isReported = openedAgain.get(link);
  if (isReported) openedAgain.delete(link);
  else if (isReported === false) openedAgain.set(link, true);
  return isReported;
};

const openUnreported = (url: string) => {
  if (!isVendorLink(url)) return;
  unreported = url;
  openedAgain.delete(withoutQuery(url));
  setTimeout(() => {
    if (unreported !== url) return;
    openedAgain.set(withoutQuery(url), false);
    branch.openURL(url);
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

const openInside = (url?: string) => {
  if (!url || !isVendorLink(url)) return;
  openedAgain.delete(withoutQuery(url));
  branch.openURL(url);
};

export const startBranch = async (_key: string) => {
  // A link must be known before its data comes.
  if (operatingSystem.name === 'ios') await hearSystemLinks(openUnreported);
  lastClick = await getValueFromAsyncStorage(LAST_CLICK_KEY);
  branch.subscribe({ onOpenComplete: receive });
  openInside(links.last());
  links.subscribe(openInside);
  return operations;
};
