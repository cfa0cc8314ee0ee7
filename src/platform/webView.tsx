import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

import type { WebViewProps } from './webViewTypes';

/** Shows a piece of HTML that is not ours, apart from the application. The view never leaves it for another address. */
export function WebView({ ref, html, onMessage, onLoadStart, testID, accessibilityLabel }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({ postMessage: message => view.current?.postMessage(message) }));

  return (
    <NativeWebView
      ref={view}
      source={{ html }}
      // What this list leaves out is not blocked but handed to the system.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => /^(about|data):/.test(url)}
      setSupportMultipleWindows={false}
      allowsLinkPreview={false}
      nestedScrollEnabled
      textZoom={100}
      onMessage={event => onMessage(event.nativeEvent.data)}
      onLoadStart={onLoadStart}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      style={styles.view}
    />
  );
}

const styles = StyleSheet.create({ view: { backgroundColor: 'transparent' } });
