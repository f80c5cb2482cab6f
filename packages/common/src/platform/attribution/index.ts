import { createFeed, createService } from '../recorder';
import { subscribeToSystemLinks } from './systemLinks';
import type { Attribution, LinkReport } from './types';

export type * from './types';

/** Links opened inside the app. */
export const links = createFeed<string>();

/** Opened links that only the vendor can read. */
export const vendorLinks = createFeed<LinkReport>();

/** A link can start the app, and is then known before anybody listens. */
let isStarting = true;

/** Without the vendor the app still opens its own links, and shares the web address of a page. */
export const attribution = createService<Attribution>('attribution', {
  subscribe: ({ onOpenStart, onOpenComplete }) => {
    const open = (uri: string) => {
      onOpenStart({ uri });
      onOpenComplete({ error: null, params: { '+non_branch_link': uri } });
    };
    const unsubscribes = [
      links.subscribe(open),
      subscribeToSystemLinks(open),
      vendorLinks.subscribe(onOpenComplete),
    ];
    if (isStarting) {
      isStarting = false;
      const [link, report] = [links.last(), vendorLinks.last()];
      if (link) open(link);
      if (report) onOpenComplete(report);
    }
    return () => unsubscribes.forEach((unsubscribe) => unsubscribe());
  },
  openURL: links.send,
  createShortLink: async ({ customMetadata }) => customMetadata.$fallback_url ?? '',
  logBranchEvent: async () => {},
});
