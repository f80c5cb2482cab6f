import { checkIfChannelIdSupportsTheCurrentPlatform } from '@zor/common/data/dashboard/homeWidgets';
import {
  DashboardSection,
  type DashboardWidgetConfig,
  type MobileAppConfig,
} from '@zor/common/domain/types/config';

/** Until the remote settings arrive, and when they don't. */
const builtInList: DashboardWidgetConfig[] = [
  { componentName: DashboardSection.CURRENT_ORDERS, id: 2 },
  { componentName: DashboardSection.RECENT_ORDERS, id: 3 },
  { componentName: DashboardSection.REWARDS, id: 4 },
  { componentName: DashboardSection.FAVOURITES, id: 1 },
  { componentName: DashboardSection.PROMOTIONS, id: 5 },
].map((entry, index) => ({ ...entry, displayOrder: index + 1, channeltype: 0, isVisible: true }));

/** The widgets of the home screen, from top to bottom. */
export const widgetList = (config?: MobileAppConfig) =>
  (config?.dashboard ?? builtInList).filter(
    ({ isVisible, channeltype }) =>
      isVisible && checkIfChannelIdSupportsTheCurrentPlatform(channeltype),
  );
