/*
 * Draws the inside of one tab: an icon on a round disc, coloured when focused, over a title looked
 * up by the icon's name.
 */
import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { bottomNavigationStyle } from './bottomNavigationStyle';
import { bottomTabTitles, type TabIcon } from './tabs';

export function NavigatorIcon({ name, focused }: { name: TabIcon; focused: boolean }) {
  const styles = useThemedStyle(bottomNavigationStyle);

  // A fragment adds no box of its own, so disc and title take their centring and gap from the tab
  // around them.
  return (
    <>
      <View style={[styles.disc, focused && styles.focusedDisc]}>
        <Icon name={name} size={24} tintColor={focused ? 'secondaryText' : 'bodyBlack'} />
      </View>
      <Text variant="xs" font="DMSansMedium" align="center" numberOfLines={1} style={styles.title}>
        {bottomTabTitles[name]}
      </Text>
    </>
  );
}
