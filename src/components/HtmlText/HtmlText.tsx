/*
 * Turns an HTML string into native text in three layers. `readHtml` yields a flat list of blocks,
 * each block becomes a list row, a heading or a paragraph, and its spans become nested texts with
 * their own emphasis or link. Nesting of lists survives only as a depth number, which sets the
 * indent.
 */
import { View, StyleSheet } from 'react-native';

import { textLink } from '@/platform/textLink/textLink';

import { useSight } from '../inSight/useSight';
import { Text } from '../Text/Text';
import type { AppTheme } from '../theme/themes';
import { type ResponsiveHelpers, useResponsive } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { readHtml, type Block, type Span } from './readHtml';

const DEEPEST_INDENT = 4;

/** Shows HTML from the content in our own text. The markup is never handed to a browser, so nothing in it can run. */
export function HtmlText({ html }: { html: string }) {
  const styles = useThemedStyle(htmlTextStyle);
  return (
    <View style={styles.blocks}>
      {readHtml(html).map((block, index) => (
        <HtmlBlock key={index} {...block} />
      ))}
    </View>
  );
}

function HtmlBlock({ spans, isHeading, depth, marker }: Block) {
  const styles = useThemedStyle(htmlTextStyle);
  const { spacing } = useResponsive();
  // Nested inside one Text, the spans flow and wrap together as a single paragraph.
  const words = spans.map((span, index) => <HtmlSpan key={index} {...span} />);

  // Tested before the heading, so a heading inside a list is drawn as a list row. A row without a
  // marker still gets the marker's column, which keeps its words in line with the others.
  if (depth > 0 || marker) {
    // The first level is not indented. Depth 3 gives two steps of `spacing(24)`, and from depth 5
    // on it stays at four, so deep lists keep room for their words.
    return (
      <View style={[styles.item, { marginLeft: spacing(24) * Math.min(Math.max(depth - 1, 0), DEEPEST_INDENT) }]}>
        <Text font="DMSansMedium" variant="md" color="accentText" style={[styles.line, styles.marker]}>
          {marker}
        </Text>
        <Text font="DMSansMedium" variant="md" style={[styles.line, styles.itemText]}>
          {words}
        </Text>
      </View>
    );
  }
  return isHeading ? (
    <Text role="heading" font="SpaceGroteskSemiBold" variant="lg" style={[styles.line, styles.heading]}>
      {words}
    </Text>
  ) : (
    <Text font="DMSansMedium" variant="md" style={styles.line}>
      {words}
    </Text>
  );
}

function HtmlSpan({ text, isBold, isItalic, isUnderlined, address }: Span) {
  const styles = useThemedStyle(htmlTextStyle);
  const sight = useSight();
  // A link is underlined whether or not the markup asks for it. Without an address the spread adds
  // no props, and the span stays plain text.
  return (
    <Text
      font={isBold ? 'DMSansBold' : undefined}
      color={address ? 'accentText' : undefined}
      underlined={isUnderlined || Boolean(address)}
      style={isItalic && styles.italic}
      {...(address ? textLink(address, sight.takesPress) : undefined)}
    >
      {text}
    </Text>
  );
}

/**
 * The marker has a minimum width and not a fixed one, so a longer number can widen its column.
 */
const htmlTextStyle = (_: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    blocks: { gap: spacing(12) },
    line: { lineHeight: fontScale(24) },
    heading: { marginTop: spacing(12) },
    item: { flexDirection: 'row' },
    marker: { minWidth: spacing(24), paddingRight: spacing(4) },
    itemText: { flex: 1 },
    italic: { fontStyle: 'italic' },
  });
