import { storeActions } from '@zor/common/data/restaurant/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { paramsFromLinkData, parseLink } from '@zor/common/domain/links/parseLink';
import { attribution, type LinkData } from '@zor/common/platform/attribution';
import { AppSettings } from '@zor/common/platform/config';
import { openSystemLink } from '@zor/common/platform/links';
import { takeStartedSocialSignIn } from '@zor/common/platform/storage/socialSignIn';
import { requestStoreReview } from '@zor/common/platform/storeReview';

import { navigate, resetNavigationToDashboard } from '../../navigation/navigate';
import { linkHandlers } from './linkHandlers';

const appLink = `${AppSettings.appUrlScheme}://`;

/** Follows links from outside until the given function is called. */
export function followDeepLinks(store: AppStore): () => void {
  async function finishSocialSignIn(code: string | string[]) {
    if (code === store.getState().social.socialCode) return;
    // Anybody can send a link with the code of their own account.
    if (!(await takeStartedSocialSignIn())) return;
    // Whoever has signed in meanwhile has given that sign-in up.
    if (store.getState().login.isAuthSuccess) return;
    resetNavigationToDashboard();
    navigate('Social', { code });
  }

  function handleDeepLink(link?: string, data?: LinkData) {
    let params = paramsFromLinkData(data ?? {});
    if (link) {
      const parsed = parseLink(link);
      if (parsed.code) finishSocialSignIn(parsed.code);
      if (!parsed.params.path) return;
      params = parsed.params;
    }
    const { path } = params;
    if (path && Object.hasOwn(linkHandlers, path)) {
      linkHandlers[path as keyof typeof linkHandlers](store, params);
    }
  }

  /** An own link is handled when it opens; the report of its data must not handle it again. */
  let isHandled = false;
  const stopLinks = attribution.subscribe({
    onOpenStart({ uri }) {
      if (!uri.includes(appLink)) return;
      isHandled = true;
      if (uri.includes(`${appLink}appstore-review`)) requestStoreReview();
      else handleDeepLink(uri);
    },
    onOpenComplete({ error, params }) {
      const wasHandled = isHandled;
      isHandled = false;
      if (error) return;
      const webAddress = params?.$canonical_url;
      if (params?.$web_only === true && typeof webAddress === 'string' && webAddress) {
        openSystemLink(webAddress);
      }
      const link = params?.['+non_branch_link'];
      const url = typeof link === 'string' ? link : undefined;
      if (!wasHandled && params && !url?.includes(`${appLink}social`)) handleDeepLink(url, params);
    },
  });

  /** The destinations need the restaurants, so an empty list is always filled. */
  let hadStores = true;
  const onStoreChange = () => {
    const { stores, getStoresLoading } = store.getState().store;
    const hasStores = stores.length > 0;
    const isEmptied = hadStores && !hasStores;
    hadStores = hasStores;
    if (isEmptied && !getStoresLoading) store.dispatch(storeActions.getStores());
  };
  const stopStore = store.subscribe(onStoreChange);
  onStoreChange();

  return () => {
    stopLinks();
    stopStore();
  };
}
