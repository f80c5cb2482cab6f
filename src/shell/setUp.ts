import { configAnalytics } from '@zor/common/analytics/instance';
import { Analytics } from '@zor/common/analytics/facade';
import { askForLinkedMenu } from '@zor/common/data/menu/linkedMenu';
import { store } from '@zor/common/data/store/store';
import { AppSettings } from '@zor/common/platform/config';
import { connectServices } from '@zor/common/platform/connectServices';
import { contentCards } from '@zor/common/platform/engagement';
import { recorder } from '@zor/common/platform/recorder';
import {
  deleteValueFromAsyncStorage,
  getValueFromAsyncStorage,
  saveValueInAsyncStorage,
} from '@zor/common/platform/storage';
import { survey } from '@zor/common/platform/survey';
import { configTealium } from '@zor/common/platform/tagManagement/configTealium';
import { setLanguage } from '@zor/common/texts';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { menuScreens } from '../features/menu/routes';
import { restaurantScreens } from '../features/restaurants/routes';
import { loadAtLast } from '../navigation/lazyPart';
import { linkedScreen, linkedStoreId } from '../navigation/linkedScreen';
import { DevelopmentPanel } from '../development/developmentPanel';
import { hasClientKey, loadFlags } from './flags/flagClient';
import { initAppData } from './startUp/initAppData';

const surveyStorage = {
  getItem: getValueFromAsyncStorage,
  setItem: saveValueInAsyncStorage,
  removeItem: deleteValueFromAsyncStorage,
};

/** A browser's page that was loaded for a screen shows nothing before it: all that it needs is asked for at once. */
function prepareLinkedScreen() {
  const screens = { ...menuScreens, ...restaurantScreens };
  if (linkedScreen) void loadAtLast(screens[linkedScreen].load);
  if (linkedStoreId) askForLinkedMenu(linkedStoreId);
}

/** What must stand before anything is drawn. */
export function setUp() {
  if (DevelopmentPanel) recorder.switchOn(true);
  // First: no screen shows before the flags are there.
  if (hasClientKey()) loadFlags();
  connectServices();
  if (process.env.NODE_ENV === 'development' && !AppSettings.braze.key) {
    void import('../development/sampleCards').then(({ sampleCards }) =>
      contentCards.send(sampleCards()),
    );
  }
  setLanguage(AppSettings.version);
  configTealium();
  configAnalytics(new Analytics());
  if (AppSettings.iterateKey) {
    survey.initialise({
      apiKey: AppSettings.iterateKey,
      useSafeAreaInsets,
      storage: surveyStorage,
    });
  }
  prepareLinkedScreen();
  // The first drawing of the home page then knows who is signed in.
  initAppData(store);
}
