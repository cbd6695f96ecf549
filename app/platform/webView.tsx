import type { Ref } from 'react';
import { type WebViewProps as PhoneProps, WebView as PhoneWebView } from 'react-native-webview';
import { pageDefaults } from './pageDefaults';

/** Sends a text to the page, which hears it as a message event. */
export interface WebViewHandle {
  postMessage(text: string): void;
}

export interface WebViewProps extends PhoneProps {
  ref?: Ref<WebViewHandle>;
}

export const WebView = ({ ref, ...props }: WebViewProps) => (
  <PhoneWebView {...pageDefaults} {...props} ref={ref as Ref<PhoneWebView>} />
);
