import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import type { RemotePictureProps } from './remotePictureTypes';

const escapeAttribute = (text: string) => text.replace(/[&"'<>]/g, character => `&#${character.charCodeAt(0)};`);

/** Fills its parent with a picture from the network. A phone's image view cannot draw vectors; its web view can. */
export function RemotePicture({ uri, width, height }: RemotePictureProps) {
  const html = `<!DOCTYPE html><html><head><meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>body{margin:0;padding:0;height:100vh;display:flex;align-items:center;justify-content:center}</style></head>
<body><img src="${escapeAttribute(uri)}" width="${width}" height="${height}" alt=""></body></html>`;

  return <WebView source={{ html }} originWhitelist={['*']} scrollEnabled={false} style={styles.picture} />;
}

const styles = StyleSheet.create({ picture: { backgroundColor: 'transparent' } });
