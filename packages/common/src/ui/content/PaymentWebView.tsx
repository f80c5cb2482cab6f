import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

export interface PaymentWebViewProps {
  address: string;
  onMessage: (text: string) => void;
  /** The page has not come, or the system has ended it. */
  onError: () => void;
}

const originOf = (address: string) => /^https?:\/\/[^/]+/.exec(address)?.[0];

/** A page of ours with the wallets of the phone; only that page is listened to. */
export const PaymentWebView = ({ address, onMessage, onError }: PaymentWebViewProps) => (
  <WebView
    source={{ uri: address }}
    style={styles.page}
    enableApplePay
    paymentRequestEnabled
    onMessage={({ nativeEvent: { url, data } }) => {
      if (originOf(url) === originOf(address)) onMessage(data);
    }}
    onError={onError}
    onRenderProcessGone={onError}
    onContentProcessDidTerminate={onError}
    onHttpError={({ nativeEvent: { url } }) => {
      if (originOf(url) === originOf(address)) onError();
    }}
  />
);

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
