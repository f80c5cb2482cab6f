import { createFeed, createService } from '../recorder';
import { subscribeToSystemLinks } from './systemLinks';
import type { Attribution } from './types';

export type * from './types';

/** Links opened inside the app. */
export const links = createFeed<string>();

/** Without the vendor the app still opens its own links, and shares the web address of a page. */
export const attribution = createService<Attribution>('attribution', {
  subscribe: ({ onOpenStart, onOpenComplete }) => {
    const open = (uri: string) => {
      onOpenStart({ uri });
      onOpenComplete({ error: null, params: { '+non_branch_link': uri } });
    };
    const unsubscribes = [links.subscribe(open), subscribeToSystemLinks(open)];
    return () => unsubscribes.forEach((unsubscribe) => unsubscribe());
  },
  openURL: links.send,
  createShortLink: async ({ customMetadata }) => customMetadata.$fallback_url ?? '',
  logStandardEvent: async () => {},
});
