import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AppSettings } from '@zor/common/platform/config';
import type { PaymentSheetRequest } from '@zor/common/platform/payment';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { webView } from '../../../../../test/webView';
import { DropInSheet } from './DropInSheet';

const Stack = createNativeStackNavigator();

it('hands the request to the payment page, and listens to that page only', () => {
  const sheet = { request: { orderTotal: '3.50' } as PaymentSheetRequest };
  const choose = jest.fn();
  const cancel = jest.fn();
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Order">
          {() => <DropInSheet sheet={{ ...sheet, choose, cancel }} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

  const address = webView.address();
  expect(address).toMatch(`${AppSettings.webUrl}pay#`);
  expect(JSON.parse(decodeURIComponent(new URL(address).hash.slice(1)))).toEqual(sheet.request);

  // Until the page has drawn its own cross.
  const cross = () => screen.queryByLabelText('close-icon-modal');
  fireEvent.press(cross()!);
  expect(cancel).toHaveBeenCalledTimes(1);
  webView.send({ isDrawn: true });
  expect(cross()).toBeNull();

  const method = { type: 'VISA', nonce: 'n', deviceData: '' };
  webView.send({ method }, 'https://bank.test/check');
  expect(choose).not.toHaveBeenCalled();
  webView.send({ method });
  expect(choose).toHaveBeenCalledWith(method);
  webView.send({ wordOfLaterPages: true });
  expect(cancel).toHaveBeenCalledTimes(1);
  webView.send({ isClosed: true });
  expect(cancel).toHaveBeenCalledTimes(2);
});
