import { fireEvent, screen } from '@testing-library/react-native';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { useEffect } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

/** Stands in for the native view, which reports its page as loaded before that has drawn anything. */
export function WebView(props: WebViewProps) {
  const { onLoad } = props;
  useEffect(() => onLoad?.({} as never), [onLoad]);
  return <View {...props} />;
}

const find = () => screen.UNSAFE_getByType(WebView);
const addressOf = () => (find().props.source as { uri: string }).uri;
const processGone =
  operatingSystem.name === 'android' ? 'renderProcessGone' : 'contentProcessDidTerminate';

/** The page in the app's web view. */
export const webView = {
  address: addressOf,
  send: (message: object, url = addressOf()) =>
    fireEvent(find(), 'message', { nativeEvent: { url, data: JSON.stringify(message) } }),
  endProcess: () => fireEvent(find(), processGone, { nativeEvent: {} }),
};
