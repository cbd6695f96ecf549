import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewHandle, WebViewProps } from './webView';

export type { WebViewHandle, WebViewProps };

const isForeign = (uri: string) =>
  URL.canParse(uri, window.location.href) &&
  new URL(uri, window.location.href).origin !== window.location.origin;

/**
 * A sandboxed frame. It never gets the app's own origin, so what it shows reaches the app through
 * messages alone.
 */
export const WebView = ({
  ref,
  source,
  onMessage,
  onLoadEnd,
  scrollEnabled,
  style,
}: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    // A frame without an origin of its own can't be named.
    postMessage: (text) => frame.current?.contentWindow?.postMessage(text, '*'),
  }));
  useEffect(() => {
    const receive = (event: MessageEvent) => {
      if (event.source !== frame.current?.contentWindow || typeof event.data !== 'string') return;
      onMessage?.({ nativeEvent: { data: event.data } } as Parameters<typeof onMessage>[0]);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);

  const uri = source && 'uri' in source ? source.uri : undefined;
  const sandbox = 'allow-scripts allow-forms allow-popups';
  return (
    <View style={[styles.place, style]}>
      <iframe
        ref={frame}
        title="网页内容"
        {...(uri ? { src: uri } : { srcDoc: source && 'html' in source ? source.html : '' })}
        sandbox={uri && isForeign(uri) ? `${sandbox} allow-same-origin` : sandbox}
        scrolling={scrollEnabled === false ? 'no' : undefined}
        onLoad={() => onLoadEnd?.({} as Parameters<typeof onLoadEnd>[0])}
        style={{ flex: 1, width: '100%', border: 0 }}
      />
    </View>
  );
};

const styles = StyleSheet.create({ place: { flex: 1 } });
