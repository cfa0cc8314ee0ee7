/*
 * Shows sample warnings about payment behaviour as a list of bordered rows, each with an icon and
 * a translated sentence. The rows are data in a constant, and the component looks up their colours
 * in the current theme, so they follow a theme change.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { SampleBlock } from '@/features/reports/productPage/SampleBlock';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/**
 * Border is a key of the theme's colors and is looked up here, while tint goes to Icon by name.
 * The two are independent: the last row has an error border but an icon in the primary text
 * colour. Each key also serves as the React key of its row and must stay unique.
 */
const WARNINGS = [
  { border: 'error', icon: 'warning', tint: 'error', key: 'financialreports.riskreporttutorial.explanation.1' },
  {
    border: 'darkBlue',
    icon: 'warning',
    tint: 'primaryText',
    key: 'financialreports.riskreporttutorial.explanation.2',
  },
  { border: 'error', icon: 'question', tint: 'primaryText', key: 'financialreports.riskreporttutorial.explanation.3' },
] as const;

/** Samples of what a report says about payments. */
export function SampleWarnings() {
  const styles = useThemedStyle(sampleWarningsStyle);
  const { colors } = useTheme().theme;
  const { t, c } = useAppTranslation();

  return (
    <SampleBlock
      title={t('financialreports.improveyourpaymentperformance.title')}
      description={c('financialreports.improveyourpaymentperformance.title').desc}
    >
      {WARNINGS.map(({ border, icon, tint, key }) => (
        <View key={key} style={[styles.row, { borderColor: colors[border] }]}>
          <Icon name={icon} size={24} color="none" tintColor={tint} />
          <Text font="DMSansMedium" variant="xs" style={styles.text}>
            {t(key)}
          </Text>
        </View>
      ))}
    </SampleBlock>
  );
}

/**
 * The row has a minimum height instead of a fixed one, so a long translation can make it grow. The
 * flex on the text gives it the width left beside the icon, where it wraps.
 */
const sampleWarningsStyle = ({ colors, radius }: AppTheme, { spacing, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(8),
      minHeight: responsiveHeight(48),
      paddingHorizontal: spacing(12),
      borderWidth: 1,
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    text: { flex: 1 },
  });
