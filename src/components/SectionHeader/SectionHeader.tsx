import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '../elementIds/elementIds';
import { Text } from '../Text/Text';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';

interface SectionHeaderProps {
  title: string;
  titleIds?: ElementIdProps;
  link?: { label: string; onPress: () => void; ids?: ElementIdProps };
  testID?: string;
}

const LINK_REACH = 14;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { flexShrink: 1 },
  link: { margin: -LINK_REACH, padding: LINK_REACH },
  linkText: { textDecorationLine: 'underline' },
});

/** The title of a part of a page, with the link to all of it at the right. */
export function SectionHeader({ title, titleIds, link, testID }: SectionHeaderProps) {
  return (
    <View testID={testID} style={styles.row}>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="lg" style={styles.title} {...titleIds}>
        {title}
      </Text>
      {link && (
        <TouchableOpacity onPress={() => link.onPress()} style={styles.link}>
          <Text font="DMSansMedium" color="accentText" style={styles.linkText} {...link.ids}>
            {link.label}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}
