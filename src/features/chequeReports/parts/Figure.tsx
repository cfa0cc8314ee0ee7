import { View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Text, type TextProps } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { cardStyle } from './cardStyle';

export interface FigureProps {
  label: string;
  value?: string;
  ids?: Partial<Record<'label' | 'value', ElementIdProps>>;
}

/** The value of a figure. An amount shrinks rather than breaks. */
export function FigureValue(props: TextProps) {
  return (
    <Text
      font="SpaceGroteskMedium"
      variant="md"
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.7}
      {...props}
    />
  );
}

/** A label over its value. */
export function Figure({ label, value, ids }: FigureProps) {
  return (
    <View style={useThemedStyle(cardStyle).texts}>
      <Text variant="xs" color="body500" {...ids?.label}>
        {label}
      </Text>
      <FigureValue {...ids?.value}>{value}</FigureValue>
    </View>
  );
}

/** A label at the left, its value at the right. */
export function FigureRow({ label, value, ids }: FigureProps) {
  const styles = useThemedStyle(cardStyle);

  return (
    <View style={styles.line}>
      <Text color="body500" style={styles.wide} {...ids?.label}>
        {label}
      </Text>
      <Text font="SpaceGroteskMedium" align="right" {...ids?.value}>
        {value}
      </Text>
    </View>
  );
}
