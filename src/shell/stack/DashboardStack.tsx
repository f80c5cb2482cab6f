import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

import { accountTab } from '../../features/account/routes';
import { HomeTab } from '../../features/home/routes';
import { OnceSeen } from '../../navigation/OnceSeen';
import type { TabRoutes } from '../../navigation/routes';
import { screenLayout } from '../../navigation/ScreenBoundary';
import { FooterContainer } from '../tabBar/FooterContainer';
import { createBottomTabNavigator } from './navigators';

const Tab = createBottomTabNavigator<TabRoutes>();

export const renderTabBar = (props: BottomTabBarProps) => (
  <OnceSeen>
    <FooterContainer {...props} />
  </OnceSeen>
);

/** The two tabs. */
export function DashboardStack() {
  return (
    <Tab.Navigator
      backBehavior="history"
      screenOptions={{ headerShown: false }}
      screenLayout={screenLayout}
      tabBar={renderTabBar}
    >
      <Tab.Screen name="Home" component={HomeTab} />
      <Tab.Screen name="MyZOR" component={accountTab} />
    </Tab.Navigator>
  );
}
