/*
 * Renders consent HTML as plain text in a scrolling area, between its title and the approve
 * button. The stripped text decides both what is shown and whether the button works, so the two
 * cannot disagree.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { fixedID } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import { stripHtml } from '@/services/format/stripHtml';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface ConsentHtmlViewerProps {
  title: string;
  /**
   * May be absent or hold markup without words; both end in the failure text and a disabled
   * button.
   */
  html?: string;
  buttonTitle: string;
  onApprove: () => void;
  testID?: string;
}

/** An explicit consent in its sheet. Without a text there is nothing to approve. */
export function ConsentHtmlViewer(props: ConsentHtmlViewerProps) {
  const { title, html, buttonTitle, onApprove, testID = 'consent_html_viewer' } = props;
  const { t } = useAppTranslation();
  const text = stripHtml(html);

  return (
    <View style={styles.viewer} {...fixedID(testID)}>
      <Text
        role="heading"
        font="SpaceGroteskSemiBold"
        variant="xl"
        color="accentText"
        numberOfLines={2}
        {...fixedID(`${testID}_title`)}
      >
        {title}
      </Text>
      <ScrollView tabIndex={0} style={styles.scroll} {...fixedID(`${testID}_scroll`)}>
        <Text {...fixedID(`${testID}_content`)}>{text || t('read.failed')}</Text>
      </ScrollView>
      <Button title={buttonTitle} disabled={!text} onPress={onApprove} {...fixedID(`${testID}_approve_button`)} />
    </View>
  );
}

/**
 * `scroll` takes the height that title and button leave, so a long consent scrolls instead of
 * pushing the button out.
 */
const styles = StyleSheet.create({
  viewer: { flex: 1, gap: 12, marginTop: 8, paddingHorizontal: 16 },
  scroll: { flex: 1 },
});
