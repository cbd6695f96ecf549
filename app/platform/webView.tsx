import { WebView as PhoneWebView, type WebViewProps } from 'react-native-webview';
import { pageDefaults } from './pageDefaults';

export type { WebViewProps };

export const WebView = (props: WebViewProps) => <PhoneWebView {...pageDefaults} {...props} />;
