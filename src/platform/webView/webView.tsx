import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

import { reportPageTouch } from '../pageTouches/pageTouches';
import type { WebViewProps } from './webViewTypes';

/** Shows a piece of HTML that is not ours, apart from the application. The view never leaves it for another address. */
export function WebView({ ref, html, onMessage, onLoadStart, testID }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({ postMessage: message => view.current?.postMessage(message) }));

  return (
    <View style={styles.fill} onMoveShouldSetResponder={keepFromParents}>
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
        onMessage={({ nativeEvent: { data } }) => (data === 'Touch' ? reportPageTouch() : onMessage(data))}
        onLoadStart={onLoadStart}
        testID={testID}
        style={styles.view}
      />
    </View>
  );
}

/** The page scrolls by itself: a sheet around it must not take the drag. */
function keepFromParents(event: GestureResponderEvent) {
  event.stopPropagation();
  return false;
}

const styles = StyleSheet.create({ fill: { flex: 1 }, view: { backgroundColor: 'transparent' } });
