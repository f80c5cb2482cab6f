import { store } from '@zor/common/data/store/store';
import {
  defaultConfig,
  FeatureFlagProvider,
  FeatureFlags,
  FeaturesReady,
  useFeatureValue,
} from '@zor/common/platform/featureFlags';
import { monitoring } from '@zor/common/platform/monitoring';
import { initDatadog } from '@zor/common/platform/monitoring/initDatadog';
import { SurveyProvider } from '@zor/common/platform/survey/SurveyProvider';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useIsSeen } from '@zor/common/ui/loading/useIsSeen';
import { Colors } from '@zor/common/ui/theme/palette';
import { type PropsWithChildren, useState } from 'react';
import { Dimensions, StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { ScreenBoundary } from '../navigation/ScreenBoundary';
import { FeatureFlagContainer } from './flags/FeatureFlagContainer';
import { gb } from './flags/flagClient';
import { PendingLink } from './links/PendingLink';
import { NavigationStack } from './stack/NavigationStack';
import { BaseContainer } from './startUp/BaseContainer';
import { useLiveUpdates } from './useLiveUpdates';

const defaultSettings = { ios: defaultConfig, android: defaultConfig };

/** Starts monitoring with the settings that the flag service has given by now, before its children report. */
export function DatadogContainer({ children }: PropsWithChildren) {
  const settings = useFeatureValue(FeatureFlags.DD_SETTINGS, defaultSettings);
  useState(() => monitoring.initialise(initDatadog(settings)));
  return children;
}

/** In the browser most flags arrive before the layer, and its animation, would be worth loading. */
function FlagsLoading() {
  const isSeen = useIsSeen(true);
  return isSeen && <LoadingScreen loading />;
}

/** No screen waits longer than this for the feature flags. */
const FLAGS_TIMEOUT_MS = 3000;

/** Nothing would be drawn until the insets are measured; most browsers have none. */
const initialMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export function App() {
  useLiveUpdates(store);
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <ScreenBoundary>
          <FeatureFlagProvider growthbook={gb}>
            <FeaturesReady timeout={FLAGS_TIMEOUT_MS} fallback={<FlagsLoading />}>
              <DatadogContainer>
                <SurveyProvider>
                  <StatusBar barStyle="dark-content" backgroundColor={Colors.white} />
                  <FeatureFlagContainer>
                    <PendingLink>
                      <NavigationStack />
                    </PendingLink>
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
