/*
 * Shows a logo and a sentence saying that the member is being taken to the BKM Express website. It
 * is a still page: it holds no state, reads no route parameters and starts no navigation.
 */
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';

/**
 * Made once when the module loads, which works because the screen's name is fixed here and not
 * read from a hook.
 */
const TITLE_IDS = ElementIDs.text(ScreenNames.BkmExpressRedirect, 'bkmExpressRedirect_titleText');

/** Only a link opens it, and it leads nowhere by itself. */
export function BkmExpressRedirect() {
  const styles = useThemedStyle(bkmExpressRedirectStyle);

  return (
    <View style={styles.page}>
      <Picture name="bkmExpressLogo" resizeMode="contain" style={styles.logo} />
      <Text {...TITLE_IDS} font="DMSansMedium" variant="md" align="center">
        Ödeme işlemi için sizi BKM Express web sitesine yönlendiriyoruz.
      </Text>
    </View>
  );
}

/**
 * Width and height both go through `responsiveWidth`, so that the two sides of the logo scale by
 * the same measure.
 */
const bkmExpressRedirectStyle = (theme: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing(32),
      paddingHorizontal: theme.spacing.lg,
    },
    logo: { width: responsiveWidth(171), height: responsiveWidth(48) },
  });
