import { configAnalytics } from '@zor/common/analytics/instance';
import { Analytics } from '@zor/common/analytics/facade';
import { AppSettings } from '@zor/common/platform/config';
import { survey } from '@zor/common/platform/survey';
import { configTealium } from '@zor/common/platform/tagManagement/configTealium';
import { setLanguage } from '@zor/common/texts';
import { enableFreeze, enableScreens } from 'react-native-screens';

import { gb, hasClientKey } from './flags/flagClient';

/** What must stand before anything is drawn. */
export function setUp() {
  enableScreens();
  enableFreeze();
  setLanguage(AppSettings.version);
  configTealium();
  configAnalytics(new Analytics());
  if (hasClientKey()) gb.loadFeatures();
  if (AppSettings.iterateKey) survey.initialise(AppSettings.iterateKey);
}
