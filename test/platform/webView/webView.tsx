import { useImperativeHandle } from 'react';
import { Text } from 'react-native';

import type { WebViewProps } from '../../../src/platform/webView/webViewTypes';

/** Shows the HTML as a text that fits on one screen: asked to page down, it answers that the end is reached. */
export function WebView({ ref, html, onMessage, testID }: WebViewProps) {
  useImperativeHandle(ref, () => ({ postMessage: question => onMessage(`${question} end`) }));
  return <Text testID={testID}>{html}</Text>;
}
