import { fireEvent, render, screen } from '@testing-library/react-native';
import { createAppStore } from '@zor/common/data/store/store';
import { createFlagClient, FeatureFlagProvider } from '@zor/common/platform/featureFlags';
import { AppText } from '@zor/common/ui/text/AppText';
import { Provider } from 'react-redux';

import { NavigationStack } from './NavigationStack';

let mockIsBroken = true;
const mockHomePage = () => {
  if (mockIsBroken) throw new Error('an answer of another shape');
  return <AppText>Home page</AppText>;
};
jest.mock('../../features/home/routes', () => ({ HomeTab: () => mockHomePage() }));
jest.mock('react-native-screens', () => ({
  ...jest.requireActual('react-native-screens'),
  enableScreens: () => {},
}));

it('keeps the tab bar and offers another try when the home page fails', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <Provider store={createAppStore()}>
      <FeatureFlagProvider growthbook={createFlagClient(jest.fn())}>
        <NavigationStack />
      </FeatureFlagProvider>
    </Provider>,
  );
  await screen.findByText('TRY AGAIN');
  screen.getByLabelText('order-button');
  mockIsBroken = false;
  fireEvent.press(screen.getByText('TRY AGAIN'));
  await screen.findByText('Home page');
});
