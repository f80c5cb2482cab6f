import { AppSettings } from '@zor/common/platform/config';
import { DeviceDetails } from '@zor/common/platform/device';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { images } from '@zor/common/ui/artwork/images';
import {
  NavigationButton,
  NavigationButtonIconSize,
} from '@zor/common/ui/buttons/NavigationButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { FlyingBurrito } from '@zor/common/ui/loading/FlyingBurrito';
import { EventAssetsManager } from '@zor/common/ui/seasonal/EventAssetsManager';
import { AppText } from '@zor/common/ui/text/AppText';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { ImageBackground, RefreshControl, ScrollView, StyleSheet, View } from 'react-native';

import { DashboardHeader, type DashboardHeaderProps } from './DashboardHeader';
import {
  DashboardVorlaSection,
  type DashboardVorlaSectionProps,
} from './welcome/DashboardVorlaSection';
import { WidgetsSection } from './widgets/WidgetsSection';

interface DashboardProps extends DashboardHeaderProps, DashboardVorlaSectionProps {
  /** Before that nobody is taken for a guest. */
  isSessionKnown: boolean;
  /** The loyalty data is loading. */
  refreshing: boolean;
  onRefresh: () => void;
  goToRestaurants: () => void;
}

const isIOS = operatingSystem.name === 'ios';

/** On iOS our own animation stands in for the system's, which is pulled out of sight. */
export const refreshControlStyle = (refreshing: boolean, isIos: boolean) =>
  StyleSheet.create({ refreshControlContainer: { marginTop: refreshing && isIos ? -60 : 0 } });

const versionLine = () => {
  const { version, codepushVersion } = AppSettings;
  const buildNumber = operatingSystem.name === 'web' ? [] : [DeviceDetails.getBuildNumber()];
  const build = [DeviceDetails.getVersion(), ...buildNumber, codepushVersion || 0];
  return `ZOR ${version} - V ${build.join('.')}`;
};

export function Dashboard({
  isSessionKnown,
  isUserAuthenticated,
  hasRestaurant,
  refreshing,
  onRefresh,
  goToRestaurants,
  ...props
}: DashboardProps) {
  const event = EventAssetsManager.getEventAssets();
  return (
    <ImageBackground
      source={event?.backgroundImage ?? images.main_bg}
      style={MainBgStyle.image}
      imageStyle={event && { opacity: event.backgroundOpacity }}
    >
      <DashboardHeader {...{ isUserAuthenticated, hasRestaurant }} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl
            refreshing={refreshing}
            onRefresh={onRefresh}
            progressViewOffset={0}
            tintColor="rgba(255, 255, 255, 0)"
            colors={[Colors.darkGrey]}
            style={refreshControlStyle(refreshing, isIOS).refreshControlContainer}
          />
        }
      >
        {isIOS && refreshing && <FlyingBurrito />}
        {isSessionKnown && (
          <>
            <View style={styles.block}>
              <DashboardVorlaSection isUserAuthenticated={isUserAuthenticated} {...props} />
            </View>
            <WidgetsSection key={isUserAuthenticated ? 'member' : 'guest'} />
            <View style={styles.block}>
              <CardSticker>
                <NavigationButton
                  testId="ViewRestaurantsButton"
                  title={t('Dashboard:locationsBtn')}
                  leftIcon={icons.icon_location}
                  iconSize={NavigationButtonIconSize.BIG}
                  onClick={goToRestaurants}
                />
              </CardSticker>
              <AppText style={styles.version}>{versionLine()}</AppText>
            </View>
          </>
        )}
      </ScrollView>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  // The order button stands out above the tab bar.
  content: { flexGrow: 1, paddingBottom: Spacing.Regular },
  block: { marginTop: Spacing.Light, marginHorizontal: Spacing.Light },
  version: { ...Typography.badgeText, marginTop: Spacing.Light, textAlign: 'center' },
});
