import type { LinkingOptions } from '@react-navigation/native';
import type { AppStore } from '@zor/common/data/store/store';

import type { StackRoutes } from '../../navigation/routes';

/** Phones have no address bar; links from outside are followed elsewhere. */
export const createPageAddresses = (_store: AppStore): LinkingOptions<StackRoutes> | undefined =>
  undefined;

export const keepWaitingLink = (_store: AppStore) => {};
