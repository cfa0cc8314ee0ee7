/*
 * Turns the theme and the responsive helpers into the styles of a full-height sheet with a
 * centred, growing content column and a padded block of answers. Gaps pass through `spacing` and
 * the line height through `fontScale`, so both follow the device.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * The theme's `spacing` becomes `gaps` here because the responsive helper of the same name is
 * applied to it.
 */
export function authorizationModalStyle({ colors, spacing: gaps }: AppTheme, responsive: ResponsiveHelpers) {
  const { spacing, fontScale } = responsive;
  return StyleSheet.create({
    sheet: { flex: 1, backgroundColor: colors.background, outlineWidth: 0 },
    content: {
      flexGrow: 1,
      alignItems: 'center',
      paddingHorizontal: spacing(gaps.lg),
      paddingBottom: spacing(gaps.lg),
    },
    // A long message takes its room from the air above the badge before it has to scroll.
    air: { flexGrow: 1, minHeight: spacing(gaps.xl), maxHeight: spacing(198) },
    title: { marginTop: spacing(gaps.lg) },
    message: { alignSelf: 'stretch', marginTop: spacing(gaps.md), lineHeight: fontScale(24) },
    answers: { gap: spacing(gaps.sm), paddingHorizontal: spacing(gaps.lg), paddingVertical: spacing(gaps.md) },
  });
}
