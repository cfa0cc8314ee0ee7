/*
 * Draws a centred box with a title over a larger value, followed by the promotion badges that
 * apply. Styles come from the theme, identifiers from the current screen, and badge wording from
 * the translations mixed with the amounts passed in. The promotion props have a double role: they
 * choose the badges and also the padding of the box, so both must be kept in step when a new kind
 * of promotion is added.
 */
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Badge, type PackagePromotion } from './Badge';

interface PackageInfoCardProps extends PackagePromotion {
  idKey?: number;
  title: string;
  subTitle: string;
}

/** One of the two boxes that stand side by side on the page of a package: its validity, its price. */
export function PackageInfoCard({ idKey, title, subTitle, ...promotion }: PackageInfoCardProps) {
  // The empty defaults keep the word "undefined" out of a badge whose flag is set while its amount
  // or rate was left out.
  const { indirimliGosterim, indirimTutari = '', avantajliGosterim, indirimOrani = '', populerGosterim } = promotion;
  const styles = useThemedStyle(packageInfoCardStyle);
  const screen = useScreenPart();
  const { t } = useAppTranslation();
  // Compared with undefined, so that a key of 0 still counts: it gives `title_0`, while no key at
  // all gives plain `title`.
  const ids = (name: string) => ElementIDs.text(screen, idKey === undefined ? name : `${name}_${idKey}`);
  const hasBadge = indirimliGosterim || avantajliGosterim || populerGosterim;

  return (
    <View style={[styles.box, hasBadge && styles.withBadge]}>
      <Text font="DMSansMedium" variant="xs" color="accentText" align="center" {...ids('title')}>
        {title}
      </Text>
      <Text
        font="SpaceGroteskSemiBold"
        variant="lg"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.75}
        {...ids('subTitle')}
      >
        {subTitle}
      </Text>
      {indirimliGosterim && <Badge variant="green" text={`${indirimTutari}TL ${t('packages.discount.title')}`} />}
      {avantajliGosterim && <Badge variant="green" text={` %${indirimOrani} ${t('packages.advantageous.title')}`} />}
      {populerGosterim && <Badge variant="orange" text={t('packages.popular.title')} />}
    </View>
  );
}

/**
 * The box takes 49% so that two fit in a row with a sliver between them. `withBadge` comes later
 * in the style list and so overrides the vertical padding, 12 in place of 22, which makes room for
 * the badge.
 */
const packageInfoCardStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    box: {
      width: '49%',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing(6),
      paddingHorizontal: spacing(8),
      paddingVertical: spacing(22),
      borderRadius: radius.sm,
      backgroundColor: colors.body600,
    },
    withBadge: { paddingVertical: spacing(12) },
  });
