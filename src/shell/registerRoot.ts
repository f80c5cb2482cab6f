import { AppSettings } from '@zor/common/platform/config';
import { finishAuthLink } from '@zor/common/platform/links';
import { setLanguage } from '@zor/common/texts';
import { AppRegistry } from 'react-native';

import { PaymentPage } from './paymentPage';
import { Root } from './Root';
import { setUp } from './setUp';

/** All of "expo" would bring its native modules' common parts, which the web has no use for. */
const registerRootComponent: typeof import('expo').registerRootComponent =
  require('expo/src/launch/registerRootComponent').default;

/** Expo's native template starts the root as "main"; ours has its own name as well. */
export function registerRoot() {
  // The window of a sign-in page ends here: the page that opened it goes on.
  if (finishAuthLink()) return;
  if (PaymentPage) {
    setLanguage(AppSettings.version);
    registerRootComponent(PaymentPage);
    return;
  }
  setUp();
  AppRegistry.registerComponent('zor_app', () => Root);
  registerRootComponent(Root);
}
