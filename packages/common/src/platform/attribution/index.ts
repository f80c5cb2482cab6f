import { createFeed, createService } from '../recorder';
import { forgetStartLink, hearSystemLinks } from './systemLinks';
import type { Attribution, LinkListener, LinkReport } from './types';

export type * from './types';

type Report = (listener: LinkListener) => void;
let listener: LinkListener | undefined;
/** What came before anybody listened, such as the link that started the app. */
const early: Report[] = [];

const report = (tell: Report) => {
  if (listener) tell(listener);
  else early.push(tell);
};

const open = (uri: string) =>
  report(({ onOpenStart, onOpenComplete }) => {
    onOpenStart({ uri });
    onOpenComplete({ error: null, params: { '+non_branch_link': uri } });
  });

/** Links opened inside the app. */
export const links = createFeed<string>();
links.subscribe(open);

/** Opened links that only the vendor can read. */
export const vendorLinks = createFeed<LinkReport>();
vendorLinks.subscribe((link) => report(({ onOpenComplete }) => onOpenComplete(link)));

/** From now on links from outside wait for a listener. */
export const awaitLinks = () => void hearSystemLinks(open);

/** Without the vendor the app still opens its own links, and shares the web address of a page. */
export const attribution = createService<Attribution>('attribution', {
  subscribe: (newListener) => {
    listener = newListener;
    awaitLinks();
    early.splice(0).forEach(report);
    return () => {
      if (listener === newListener) listener = undefined;
      forgetStartLink();
    };
  },
  openURL: links.send,
  createShortLink: async ({ customMetadata }) => customMetadata.$fallback_url ?? '',
  logBranchEvent: async () => {},
});
