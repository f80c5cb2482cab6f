import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AppSettings } from '@zor/common/platform/config';
import type { PaymentSheetRequest } from '@zor/common/platform/payment';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';

import { DropInSheet } from './DropInSheet';

const Stack = createNativeStackNavigator();

let mockPage: WebViewProps;
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));

const tell = (url: string, answer: object) =>
  act(() => mockPage.onMessage?.({ nativeEvent: { url, data: JSON.stringify(answer) } } as never));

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

  const { uri } = mockPage.source as { uri: string };
  expect(uri).toMatch(`${AppSettings.webUrl}pay#`);
  expect(JSON.parse(decodeURIComponent(new URL(uri).hash.slice(1)))).toEqual(sheet.request);

  const method = { type: 'VISA', nonce: 'n', deviceData: '' };
  tell('https://bank.test/check', { method });
  expect(choose).not.toHaveBeenCalled();
  tell(uri, { method });
  expect(choose).toHaveBeenCalledWith(method);
  tell(uri, {});
  expect(cancel).toHaveBeenCalledTimes(1);

  // Until the page shows its own cross.
  fireEvent.press(screen.getByLabelText('close-icon-modal'));
  expect(cancel).toHaveBeenCalledTimes(2);
  act(() => mockPage.onLoad?.({} as never));
  expect(screen.queryByLabelText('close-icon-modal')).toBeNull();
});
