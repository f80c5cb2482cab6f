import { createFeed, createService } from '../recorder';
import { subscribeToSystemLinks } from './systemLinks';
import type { Attribution, LinkReport } from './types';

export type * from './types';

/** Links opened inside the app. */
export const links = createFeed<string>();

/** Opened links that only the vendor can read. */
export const vendorLinks = createFeed<LinkReport>();

/** The one that started the app can be read before anybody listens. */
let lastReported: LinkReport | undefined;

/** Without the vendor the app still opens its own links, and shares the web address of a page. */
export const attribution = createService<Attribution>('attribution', {
  subscribe: ({ onOpenStart, onOpenComplete }) => {
    const open = (uri: string) => {
      onOpenStart({ uri });
      onOpenComplete({ error: null, params: { '+non_branch_link': uri } });
    };
    const report = (link: LinkReport) => {
      if (link === lastReported) return;
      lastReported = link;
      onOpenComplete(link);
    };
    const early = vendorLinks.last();
    if (early) report(early);
    const unsubscribes = [
      links.subscribe(open),
      subscribeToSystemLinks(open),
      vendorLinks.subscribe(report),
    ];
    return () => unsubscribes.forEach((unsubscribe) => unsubscribe());
  },
  openURL: links.send,
  createShortLink: async ({ customMetadata }) => customMetadata.$fallback_url ?? '',
  logBranchEvent: async () => {},
});
