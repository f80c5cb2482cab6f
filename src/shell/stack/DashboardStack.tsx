import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { PlaceholderScreen } from '../../navigation/PlaceholderScreen';
import type { TabRoutes } from '../../navigation/routes';
import { FooterContainer } from '../tabBar/FooterContainer';

const Tab = createBottomTabNavigator<TabRoutes>();

export const renderTabBar = (props: BottomTabBarProps) => <FooterContainer {...props} />;

/** The two tabs. */
export function DashboardStack() {
  return (
    <Tab.Navigator
      backBehavior="history"
      screenOptions={{ headerShown: false }}
      tabBar={renderTabBar}
    >
      <Tab.Screen name="Home" component={PlaceholderScreen} />
      <Tab.Screen name="MyZOR" component={PlaceholderScreen} />
    </Tab.Navigator>
  );
}
