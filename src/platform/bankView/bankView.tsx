import { useRef } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';

import { bankDocument } from './bankDocument';
import type { BankViewProps } from './bankViewTypes';

// The action is read through the prototype: a field named "action" hides the form's own property.
const REPORT_FORMS = `
  window.ReactNativeWebView.postMessage(JSON.stringify(Array.from(document.forms, function (form) {
    return {
      action: Reflect.get(HTMLFormElement.prototype, 'action', form),
      inputs: Array.from(form.querySelectorAll('input'), function (input) {
        return { name: input.name, value: input.value };
      }),
    };
  })));
  true;`;

/** Shows a bank's pages, wherever they lead, and reports the forms of each. */
export function BankView({ formContent, baseUrl, title, onForms, ...loads }: BankViewProps) {
  const view = useRef<WebView>(null);
  // For the rest of the visit: the systems differ in whether the status comes before or after its page begins to load.
  const hadErrorStatus = useRef(false);

  return (
    <WebView
      ref={view}
      source={{ html: bankDocument(formContent), baseUrl }}
      accessibilityLabel={title}
      injectedJavaScript={REPORT_FORMS}
      onMessage={({ nativeEvent }) => onForms(nativeEvent.data) && view.current?.stopLoading()}
      // Android also reports a loaded page that only rewrites its address, and no end follows such a start.
      onLoadStart={({ nativeEvent }) => (Platform.OS !== 'android' || nativeEvent.loading) && loads.onLoadStart()}
      onHttpError={() => void (hadErrorStatus.current = true)}
      onLoadEnd={() => loads.onLoadEnd(hadErrorStatus.current)}
      onError={() => {
        view.current?.stopLoading();
        loads.onLoadFailure();
      }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={() => true}
      javaScriptEnabled
      domStorageEnabled
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      cacheEnabled={false}
      incognito={false}
      mixedContentMode="always"
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      hideKeyboardAccessoryView
      keyboardDisplayRequiresUserAction={false}
      bounces={false}
      automaticallyAdjustContentInsets={false}
      contentInsetAdjustmentBehavior="never"
      startInLoadingState={false}
    />
  );
}
