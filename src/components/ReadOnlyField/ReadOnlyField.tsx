import { useController, type FieldValues } from 'react-hook-form';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { fieldFrameStyle } from '../FieldFrame/fieldFrameStyle';
import type { BoundField } from '../Form/BoundField';
import { Text } from '../Text/Text';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';

interface ReadOnlyFieldProps<Values extends FieldValues> extends BoundField<Values>, ViewProps {
  label?: string;
  /** The text shown, whatever the form holds under `name`. */
  value?: string;
  numberOfLines?: number;
}

export function ReadOnlyField<Values extends FieldValues>(props: ReadOnlyFieldProps<Values>) {
  const { control, name, label, value, numberOfLines, style, ...frameProps } = props;
  const { box } = useThemedStyle(fieldFrameStyle);
  const styles = useThemedStyle(readOnlyFieldStyle);
  useController({ control, name });

  return (
    <View {...frameProps} style={[box, styles.frame, style]}>
      <Text font="DMSansMedium" variant="xs" color="body450">
        {label}
      </Text>
      <Text font="DMSansMedium" variant="md" numberOfLines={numberOfLines}>
        {value}
      </Text>
    </View>
  );
}

const readOnlyFieldStyle = (_theme: AppTheme, { spacing, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    frame: {
      minHeight: responsiveHeight(56),
      justifyContent: 'center',
      paddingHorizontal: spacing(16),
      paddingVertical: spacing(6),
    },
  });
