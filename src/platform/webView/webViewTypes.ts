import type { Ref } from 'react';

export interface WebViewHandle {
  /** Arrives in the page as a "message" event. */
  postMessage(message: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  html: string;
  /** What the page has posted. Any script in it may have done so. */
  onMessage: (message: string) => void;
  onLoadStart: () => void;
  testID?: string;
  /** Names the frame in a browser. */
  title: string;
}
