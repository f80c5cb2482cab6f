import type { LinkingOptions } from '@react-navigation/native';

import type { StackRoutes } from '../../navigation/routes';

/** Phones have no address bar; links from outside are followed elsewhere. */
export const pageAddresses: LinkingOptions<StackRoutes> | undefined = undefined;
