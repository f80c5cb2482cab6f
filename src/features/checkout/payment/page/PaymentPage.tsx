import type { PaymentSheetRequest } from '@zor/common/platform/payment';
import { useEffect } from 'react';

import { DropInSheet } from '../sheet/DropInSheet';
import type { PaymentPageAnswer } from './paymentPageAnswer';

interface AppWindow {
  postMessage: (text: string) => void;
}
declare global {
  interface Window {
    ReactNativeWebView?: AppWindow;
    webkit?: { messageHandlers?: { ReactNativeWebView?: AppWindow } };
  }
}

/** Only the app can open the page: anybody could send a link that asks for a card. */
const appWindow = () =>
  window.webkit?.messageHandlers?.ReactNativeWebView ?? window.ReactNativeWebView;

const answer = (value: PaymentPageAnswer) => appWindow()?.postMessage(JSON.stringify(value));

/** The payment form alone, for the web view of phones. Its address holds the payment's token. */
export function PaymentPage() {
  useEffect(() => answer({ isDrawn: true }), []);
  if (!appWindow()) return null;
  const request: PaymentSheetRequest = JSON.parse(
    decodeURIComponent(window.location.hash.slice(1)),
  );
  return (
    <DropInSheet
      sheet={{
        request,
        choose: (method) => answer({ method }),
        cancel: () => answer({ isClosed: true }),
      }}
    />
  );
}
