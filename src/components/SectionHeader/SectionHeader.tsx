/*
 * Sets a heading and an optional link at the two ends of a row. The link is a component of its own
 * and can also stand without the heading.
 */
import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '../elementIds/elementIds';
import { Text } from '../Text/Text';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';

interface SectionLinkProps {
  label: string;
  onPress: () => void;
  /** Of the label. */
  ids?: ElementIdProps;
  buttonIds?: ElementIdProps;
}

interface SectionHeaderProps {
  title: string;
  titleIds?: ElementIdProps;
  link?: SectionLinkProps;
  testID?: string;
}

/**
 * The padding widens the area that takes a touch, and an equal negative margin gives the space
 * back to the layout. A label 20 high can be touched over 48, yet takes up 20 in the row.
 */
const LINK_REACH = 14;

/**
 * The title may shrink, so a long one wraps and does not push the link out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { flexShrink: 1 },
  link: { margin: -LINK_REACH, padding: LINK_REACH },
});

/** The title of a part of a page, with the link to all of it at the right. */
export function SectionHeader({ title, titleIds, link, testID }: SectionHeaderProps) {
  return (
    <View testID={testID} style={styles.row}>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="lg" style={styles.title} {...titleIds}>
        {title}
      </Text>
      {link && <SectionLink {...link} />}
    </View>
  );
}

/**
 * The callback is called without the press event.
 */
export function SectionLink({ label, onPress, ids, buttonIds }: SectionLinkProps) {
  return (
    <TouchableOpacity onPress={() => onPress()} style={styles.link} {...buttonIds}>
      <Text font="DMSansMedium" color="accentText" underlined {...ids}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}
