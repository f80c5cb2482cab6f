import { WebView } from 'react-native-webview';
import type { WebPageProps } from './webPageProps';

/** A page of somebody else's inside the app, always as it stands now. */
export const WebPage = ({ address, title }: WebPageProps) => (
  <WebView source={{ uri: address }} cacheEnabled={false} accessibilityLabel={title} />
);
