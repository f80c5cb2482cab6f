import { store } from '@zor/common/data/store/store';
import { FeatureFlagProvider, FeaturesReady } from '@zor/common/platform/featureFlags';
import { SurveyProvider } from '@zor/common/platform/survey/SurveyProvider';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { Colors } from '@zor/common/ui/theme/palette';
import { StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { ScreenBoundary } from '../navigation/ScreenBoundary';
import { DatadogContainer } from './DatadogContainer';
import { FeatureFlagContainer } from './flags/FeatureFlagContainer';
import { gb } from './flags/flagClient';
import { PendingLink } from './links/PendingLink';
import { NavigationStack } from './stack/NavigationStack';
import { BaseContainer } from './startUp/BaseContainer';
import { useLiveUpdates } from './useLiveUpdates';

/** No screen waits longer than this for the feature flags. */
const FLAGS_TIMEOUT_MS = 3000;

export function App() {
  useLiveUpdates(store);
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <ScreenBoundary>
          <FeatureFlagProvider growthbook={gb}>
            <FeaturesReady timeout={FLAGS_TIMEOUT_MS} fallback={<LoadingScreen loading />}>
              <DatadogContainer>
                <SurveyProvider>
                  <StatusBar barStyle="dark-content" backgroundColor={Colors.white} />
                  <FeatureFlagContainer>
                    <NavigationStack />
                    <PendingLink />
                    <BaseContainer />
                  </FeatureFlagContainer>
                </SurveyProvider>
              </DatadogContainer>
            </FeaturesReady>
          </FeatureFlagProvider>
        </ScreenBoundary>
      </SafeAreaProvider>
    </Provider>
  );
}
