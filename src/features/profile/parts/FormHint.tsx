/*
 * Draws an icon and a text side by side, both coloured by one variant. `LOOKS` is the single
 * source for the looks and for the names that `variant` accepts, so a new entry there is at once a
 * valid variant.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon, type IconProps } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import type { ColorProp } from '@/components/theme/colors';

/**
 * `satisfies` checks the entries yet keeps their exact keys; a plain `Record<string, …>`
 * annotation would let `variant` be any string.
 */
const LOOKS = {
  success: { icon: { name: 'greenCircleCheck', color: 'malachite' }, text: 'malachite' },
  error: { icon: { name: 'info', tintColor: 'error' }, text: 'error' },
  default: { icon: { name: 'greenCircleCheck', color: 'spunPearl' }, text: 'primaryText' },
} satisfies Record<string, { icon: IconProps; text: ColorProp }>;

interface FormHintProps {
  variant?: keyof typeof LOOKS;
  text: string;
  style?: StyleProp<ViewStyle>;
}

/** One line under a field that tells its state. */
export function FormHint({ variant = 'default', text, style }: FormHintProps) {
  const screen = useScreenPart();
  const look = LOOKS[variant];

  return (
    <View style={[styles.row, style]}>
      <Icon {...look.icon} size={24} />
      <Text {...ElementIDs.text(screen, 'formHintTitle')} color={look.text} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

/**
 * `flex: 1` gives the text the width left beside the icon, so a long one wraps inside the row.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 }, text: { flex: 1 } });
