import { DomWebView } from '@expo/dom-webview';

export type WebPageProps = { address: string; title: string };

/** A page of somebody else's inside the app. */
export const WebPage = ({ address, title }: WebPageProps) => (
  <DomWebView source={{ uri: address }} accessibilityLabel={title} />
);
