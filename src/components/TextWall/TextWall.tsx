import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { readTextFont } from '@/platform/fonts/textFont';
import { log } from '@/platform/log/log';
import { randomBytes } from '@/platform/secureRandom/secureRandom';
import { WebView } from '@/platform/webView/webView';
import type { WebViewHandle } from '@/platform/webView/webViewTypes';
import { slugify } from '@/services/format/slugify';

import { Button } from '../Button/Button';
import { partIds } from '../elementIds/partIds';
import { Gap } from '../Gap/Gap';
import { Text } from '../Text/Text';
import { useTheme } from '../theme/useTheme';
import { isAllowedLink, readerPage } from './readerPage';

interface TextWallProps {
  testID?: string;
  title?: string;
  /** HTML from the server. */
  text?: string | null;
  buttonTitle?: string;
  /** The member has paged to the end of the text and approves it. */
  onPress?: (title: string) => unknown;
  /** The approval is sent at once, where others only tick a box. */
  commits?: boolean;
  textButtonTitle?: string;
  textButtonOnPress?: () => unknown;
}

const newKey = () => Array.from(randomBytes(16), byte => byte.toString(16).padStart(2, '0')).join('');

/** A legal text whose button pages through it, and approves only at its end. From the server it comes by `LoadedTextWall`. */
export function TextWall({
  title = '',
  text,
  buttonTitle = '',
  onPress,
  commits,
  textButtonTitle,
  textButtonOnPress,
  ...ids
}: TextWallProps) {
  const { theme } = useTheme();
  const page = useRef<WebViewHandle>(null);
  const [key] = useState(newKey);
  const [isLoading, setLoading] = useState(true);
  // Both hold the text itself: having read one says nothing about another that takes its place.
  const askedAbout = useRef<string>(undefined);
  const readToEnd = useRef<string>(undefined);
  const html = text?.trim() ?? '';

  function approve() {
    if (html === '') return undefined;
    if (readToEnd.current === html) return onPress?.(title);
    askedAbout.current = html;
    return page.current?.postMessage(key);
  }

  // A font that cannot be read leaves the text in the system's own.
  const sendFont = () =>
    readTextFont().then(
      font => page.current?.postMessage(`${key} font ${font}`),
      () => {},
    );

  function receive(message: string) {
    const [sender, report, ...words] = message.split(' ');
    if (sender !== key) return;
    if (report === 'font') return void sendFont();
    if (report === 'link') return openLink(words.join(' '));
    if (askedAbout.current !== html) return;
    askedAbout.current = undefined;
    if (report !== 'end') return;
    readToEnd.current = html;
    onPress?.(title);
  }

  return (
    <View style={styles.wall} {...ids}>
      <Text
        role="heading"
        font="SpaceGroteskSemiBold"
        variant="xl"
        color="accentText"
        numberOfLines={1}
        {...partIds(ids, `title_${slugify(title, { removeCharPattern: true })}`)}
      >
        {title}
      </Text>
      <Gap size={12} />
      <View style={styles.page}>
        <WebView
          ref={page}
          title={title}
          html={readerPage(html, key, theme)}
          onMessage={receive}
          onLoadStart={() => setLoading(false)}
          {...partIds(ids, 'webview')}
        />
        {isLoading && <ActivityIndicator size="small" color={theme.colors.accentText} style={styles.indicator} />}
      </View>
      <Gap size={24} />
      <Button commits={commits} title={buttonTitle} onPress={approve} {...partIds(ids, 'button_approve')} />
      {Boolean(textButtonTitle) && (
        <Button variant="text" title={textButtonTitle} onPress={textButtonOnPress} {...partIds(ids, 'textButton')} />
      )}
    </View>
  );
}

function openLink(address: string) {
  if (!isAllowedLink(address)) return;
  addressOpener.open(address).catch((error: unknown) => log.error('Açılmaya çalışırken hata oluştu URL:', error));
}

const styles = StyleSheet.create({
  wall: { flexGrow: 1, flexShrink: 1, marginTop: 24, paddingHorizontal: 16 },
  page: { flex: 1, minHeight: 160 },
  indicator: { position: 'absolute', top: 0, alignSelf: 'center' },
});
