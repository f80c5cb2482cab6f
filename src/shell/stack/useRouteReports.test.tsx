/*
 * Runs the hook in a real navigation container with three empty screens and walks through them.
 * Analytics and live updates are replaced by mocks that record calls, so the order of reports and
 * the number of restart locks can be compared.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { liveUpdates } from '@zor/common/platform/liveUpdates';

import { goBack, navigate, navigationRef, push } from '../../navigation/navigate';
import type { StackRoutes } from '../../navigation/routes';
import { useRouteReports } from './useRouteReports';

/**
 * Jest lets a mock factory use an outer variable if its name starts with "mock".
 */
const mockViews: string[] = [];
jest.mock('@zor/common/analytics/instance', () => ({
  AnalyticsInstance: { trackView: (name: string) => mockViews.push(name) },
}));
jest.mock('@zor/common/platform/liveUpdates', () => ({
  liveUpdates: { disallowRestart: jest.fn() },
}));

const Stack = createNativeStackNavigator<StackRoutes>();
const Empty = () => null;

function App() {
  return (
    <NavigationContainer ref={navigationRef} {...useRouteReports()}>
      <Stack.Navigator>
        <Stack.Screen name="Menu" component={Empty} />
        <Stack.Screen name="Order" component={Empty} />
        <Stack.Screen name="GuestDetail" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

it('reports each new screen once, and keeps updates from restarting the app in the checkout', () => {
  render(<App />);
  expect(mockViews).toEqual([]);
  act(() => navigate('Order'));
  act(() => push('Order'));
  act(() => navigate('GuestDetail'));
  act(goBack);
  act(() => navigate('Menu'));
  // The second Order lies on the first under the same name, so it adds nothing. Going back from
  // GuestDetail reports Order again, but doesn't lock restarts a second time.
  expect(mockViews).toEqual(['Order', 'GuestDetail', 'Order', 'Menu']);
  expect(liveUpdates.disallowRestart).toHaveBeenCalledTimes(1);
});
