import { useRef, useState } from 'react';
import { AccessibilityInfo, ActivityIndicator, StyleSheet, View } from 'react-native';

import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { readTextFont } from '@/platform/fonts/textFont';
import { log } from '@/platform/log/log';
import { randomBytes } from '@/platform/secureRandom/secureRandom';
import { WebView } from '@/platform/webView/webView';
import type { WebViewHandle } from '@/platform/webView/webViewTypes';
import { slugify } from '@/services/format/slugify';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Button } from '../Button/Button';
import { partIds } from '../elementIds/partIds';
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
  const { t } = useAppTranslation();
  const page = useRef<WebViewHandle>(null);
  const [key] = useState(newKey);
  const [isLoading, setLoading] = useState(true);
  const [turnedTo, setTurnedTo] = useState('');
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
    if (report === 'more') return tellPage(words);
    if (report !== 'end') return;
    readToEnd.current = html;
    onPress?.(title);
  }

  /** Where the eye sees the text move on, a screen reader says nothing by itself. */
  function tellPage([page = '', pages = '']: string[]) {
    const words = t('textwall.page', { page, pages });
    AccessibilityInfo.announceForAccessibility(words);
    setTurnedTo(words);
  }

  return (
    <View style={styles.wall} {...ids}>
      <View style={styles.wideGap} />
      <Text
        role="heading"
        font="SpaceGroteskSemiBold"
        variant="xl"
        color="accentText"
        numberOfLines={1}
        style={styles.title}
        {...partIds(ids, `title_${slugify(title, { removeCharPattern: true })}`)}
      >
        {title}
      </Text>
      <View style={styles.gap} />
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
      <Text role="status" style={styles.unseen}>
        {turnedTo}
      </Text>
      <View style={styles.wideGap} />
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
  wall: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 16 },
  // In a zoomed window every line counts, and the button must stay in reach: the gaps give way first, then the page.
  wideGap: { height: 24, flexShrink: 100 },
  gap: { height: 12, flexShrink: 100 },
  title: { flexShrink: 0 },
  page: { flexGrow: 1, flexShrink: 1, flexBasis: 160, minHeight: 40 },
  unseen: { position: 'absolute', opacity: 0 },
  indicator: { position: 'absolute', top: 0, alignSelf: 'center' },
});
