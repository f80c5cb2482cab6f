import { WebView } from 'react-native-webview';

export type WebPageProps = { address: string; title: string };

/** A page of somebody else's inside the app, always as it stands now. */
export const WebPage = ({ address, title }: WebPageProps) => (
  <WebView source={{ uri: address }} cacheEnabled={false} accessibilityLabel={title} />
);
