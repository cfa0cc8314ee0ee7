import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const onboardingStyle = (
  _theme: AppTheme,
  { width, responsiveWidth, responsiveHeight, spacing, fontScale }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    slide: { width, flexGrow: 1, paddingHorizontal: spacing(24) },
    // Fixed shares, so that picture and title stand at one height on every slide, however long its texts are.
    stage: { flex: 2, minHeight: responsiveHeight(300), justifyContent: 'flex-end' },
    picture: { height: responsiveHeight(300) },
    texts: { flex: 1, minHeight: spacing(200), paddingTop: spacing(24) },
    title: { fontSize: fontScale(28), lineHeight: fontScale(36) },
    description: { marginTop: spacing(12), lineHeight: fontScale(21) },
    // Each dot has its margin on the right.
    pagination: { flexDirection: 'row', justifyContent: 'center', paddingLeft: spacing(8) },
    dot: {
      width: responsiveWidth(6),
      height: responsiveWidth(6),
      borderRadius: responsiveWidth(3),
      marginRight: spacing(8),
    },
    foot: { paddingHorizontal: spacing(24), paddingVertical: spacing(8) },
    skip: { position: 'absolute', right: spacing(12) },
    skipArea: { minHeight: 44, paddingHorizontal: spacing(12), justifyContent: 'center' },
  });
