import { checkIfChannelIdSupportsTheCurrentPlatform } from '@zor/common/data/dashboard/homeWidgets';
import { customerOrders } from '@zor/common/data/order/customerOrders';
import { useAppSelector } from '@zor/common/data/store/hooks';
import {
  DashboardSection,
  type DashboardWidgetConfig,
  type MobileAppConfig,
} from '@zor/common/domain/types/config';
import { t } from '@zor/common/texts';
import { PlaceholderSection } from '@zor/common/ui/loading/PlaceholderSection';
import { Fragment, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { lazyPart } from '../../../navigation/lazyPart';
import { navigate } from '../../../navigation/navigate';
import { RewardsCarousel } from '../../loyalty/rewards/RewardsCarousel';
import { CurrentRecentOrdersSection } from '../../orders/lazyParts';
import { PromotionsSection } from '../marketing/PromotionsSection';
import { useFirstLoading } from '../useFirstLoading';

const MOMENT_MS = 2000;

/** True while the flag is, but no longer than a moment. */
function useForAMoment(flag: boolean) {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setOver, flag ? MOMENT_MS : 0, flag);
    return () => clearTimeout(timer);
  }, [flag]);
  return flag && !isOver;
}

/** Until the remote settings arrive, and when they don't. */
const builtInList: DashboardWidgetConfig[] = [
  { componentName: DashboardSection.CURRENT_ORDERS, id: 2 },
  { componentName: DashboardSection.RECENT_ORDERS, id: 3 },
  { componentName: DashboardSection.REWARDS, id: 4 },
  { componentName: DashboardSection.FAVOURITES, id: 1 },
  { componentName: DashboardSection.PROMOTIONS, id: 5 },
].map((entry, index) => ({ ...entry, displayOrder: index + 1, channeltype: 0, isVisible: true }));

/** The widgets of the home screen, from top to bottom. */
const widgetList = (config?: MobileAppConfig) =>
  (config?.dashboard ?? builtInList).filter(
    ({ isVisible, channeltype }) =>
      isVisible && checkIfChannelIdSupportsTheCurrentPlatform(channeltype),
  );

const FavouritesSection = lazyPart(
  async () => (await import('./FavouritesSection')).FavouritesSection,
);

const openRecentOrders = () => navigate('RecentOrders');

/** The sections of the home screen that the remote settings choose. */
export function WidgetsSection() {
  const isMember = useAppSelector((state) => state.login.isAuthSuccess);
  const brazeId = useAppSelector((state) => state.user.profile?.brazeId) ?? '';
  const config = useAppSelector((state) => state.dashboard.mobileAppConfig);
  const isSetupConfirmed = useAppSelector((state) => state.order.userConfirmedOrderSetup);
  const { currentOrders, recentOrders } = useAppSelector(customerOrders);
  const { rewards, rewardsLoading } = useAppSelector((state) => state.loyalty);
  const areOrdersLoading = useFirstLoading(
    useAppSelector((state) => state.order.getAuthenticatedOrdersLoading),
  );
  const areRewardsLoading = useFirstLoading(rewardsLoading);

  const widgets: Record<string, ReactNode> = {
    [DashboardSection.CURRENT_ORDERS]: currentOrders.length > 0 && (
      <CurrentRecentOrdersSection
        isCurrentOrder
        title={t('RecentOrders:currentOrdersTitle')}
        orders={currentOrders}
      />
    ),
    [DashboardSection.RECENT_ORDERS]: recentOrders.length > 0 && (
      <CurrentRecentOrdersSection
        title={t('RecentOrders:recentOrdersTitle')}
        orders={recentOrders}
        onViewAllButtonPress={openRecentOrders}
      />
    ),
    [DashboardSection.REWARDS]: (
      <RewardsCarousel isUserAuthenticated={isMember} rewards={rewards} brazeId={brazeId} />
    ),
    [DashboardSection.FAVOURITES]: isSetupConfirmed && <FavouritesSection />,
    [DashboardSection.PROMOTIONS]: <PromotionsSection />,
  };
  const isArriving: Record<string, boolean> = {
    [DashboardSection.CURRENT_ORDERS]: areOrdersLoading,
    [DashboardSection.RECENT_ORDERS]: areOrdersLoading,
    [DashboardSection.REWARDS]: areRewardsLoading,
  };
  const entries = widgetList(config);
  const missing = isMember ? entries.findIndex((entry) => isArriving[entry.componentName]) : -1;
  const isWaiting = useForAMoment(missing >= 0);
  const { height } = useWindowDimensions();
  return (
    <>
      {entries.map(({ componentName, id }, index) => (
        <Fragment key={componentName + id}>
          {isMember && isArriving[componentName] && <PlaceholderSection />}
          {/* What an arriving section would push down stays out of sight at first. */}
          <View style={isWaiting && index >= missing && styles.hidden}>
            {widgets[componentName]}
          </View>
        </Fragment>
      ))}
      {/* As does the page below, however high the screen is. */}
      {isWaiting && <View style={{ height }} />}
    </>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
});
