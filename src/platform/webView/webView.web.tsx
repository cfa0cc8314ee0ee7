import { useEffect, useEffectEvent, useImperativeHandle, useRef, type CSSProperties } from 'react';

import type { WebViewProps } from './webViewTypes';

const FRAME: CSSProperties = { position: 'absolute', width: '100%', height: '100%', border: 0 };

/** The sandbox gives the page an origin of its own: it reaches neither our document nor our storage. */
export function WebView({ ref, html, onMessage, onLoadStart, testID, title }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({ postMessage: message => frame.current?.contentWindow?.postMessage(message, '*') }));

  const receive = useEffectEvent(({ source, data }: MessageEvent<unknown>) => {
    if (!frame.current || source !== frame.current.contentWindow || typeof data !== 'string') return;
    // Keys and touches inside a frame stay there, unless its page passes them on.
    if (data === 'Escape') frame.current.dispatchEvent(new KeyboardEvent('keydown', { key: data, bubbles: true }));
    else if (data === 'Touch') frame.current.dispatchEvent(new Event('scroll'));
    else onMessage(data);
  });

  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      // A frame that is given new content would add a step to the browser's history.
      key={html}
      ref={frame}
      srcDoc={html}
      sandbox="allow-scripts"
      referrerPolicy="no-referrer"
      onLoad={onLoadStart}
      title={title}
      data-testid={testID}
      style={FRAME}
    />
  );
}
