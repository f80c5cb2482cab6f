import { configAnalytics } from '@zor/common/analytics/instance';
import { Analytics } from '@zor/common/analytics/facade';
import { AppSettings } from '@zor/common/platform/config';
import { connectServices } from '@zor/common/platform/connectServices';
import { recorder } from '@zor/common/platform/recorder';
import { survey } from '@zor/common/platform/survey';
import { configTealium } from '@zor/common/platform/tagManagement/configTealium';
import { setLanguage } from '@zor/common/texts';

import { DevelopmentPanel } from '../development/developmentPanel';
import { gb, hasClientKey } from './flags/flagClient';

/** What must stand before anything is drawn. */
export function setUp() {
  if (DevelopmentPanel) recorder.switchOn(true);
  connectServices();
  setLanguage(AppSettings.version);
  configTealium();
  configAnalytics(new Analytics());
  if (hasClientKey()) gb.loadFeatures();
  if (AppSettings.iterateKey) survey.initialise(AppSettings.iterateKey);
}
