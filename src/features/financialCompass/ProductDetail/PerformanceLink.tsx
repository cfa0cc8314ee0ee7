/*
 * Draws the card that tells how a product's months of payment went and leads to their list. The
 * figures arrive counted and worded, so that each one simply becomes a row, and its icon and
 * hasMonths decide how the disc looks. The kind picks, through PRODUCT_KINDS, both the screen that
 * a press opens and the one after which the identifiers are named. Styles come from the theme: the
 * shared compass style, plus one of the card's own for the rows of figures.
 */
import { View, StyleSheet } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { Icon, type IconName } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import type { ColorKey } from '@/components/theme/colors';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { compassStyle } from '../parts/compassStyle';
import { PRODUCT_KINDS } from '../productKinds';
import type { ProductKind } from '../products';
import type { PaymentPerformanceFigure } from './productDetailModel';

/** The colours that the same three statuses have in the list of months. */
const DISCS: Partial<Record<IconName, ColorKey>> = { hourGlass: 'orange', pen: 'error' };

interface PerformanceLinkProps {
  kind: ProductKind;
  isThirdPerson: boolean;
  /**
   * Shown as the subtitle; when it is absent or empty, the text for missing data takes its place.
   */
  period?: string;
  figures: PaymentPerformanceFigure[];
}

/** The months of payment, counted by how they went. It opens their list. */
export function PerformanceLink({ kind, isThirdPerson, period, figures }: PerformanceLinkProps) {
  const styles = useThemedStyle(compassStyle);
  const { figure } = useThemedStyle(performanceLinkStyle);
  const { t } = useAppTranslation();
  const { detailScreen, performanceScreen } = PRODUCT_KINDS[kind];
  // Builds identifiers under the detail screen: 'Title' gives paymentPerformanceTitle, and the
  // first figure gives paymentPerformanceDetailTitle_0, so the order of the figures is part of
  // their names.
  const idOf = (name: string) => ElementIDs.text(detailScreen, `paymentPerformance${name}`);

  return (
    <TouchableOpacity
      activeOpacity={0.7}
      onPress={() => navigate(performanceScreen, { isThirdPerson })}
      style={styles.card}
      {...ElementIDs.button(detailScreen, 'paymentPerformance')}
    >
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text font="SpaceGroteskSemiBold" variant="lg" {...idOf('Title')}>
            {t('financialcompass.paymentperformance.title')}
          </Text>
          <Text variant="xs" color="body500" {...idOf('Subtitle')}>
            {period || t('financialcompass.notreceiveddata')}
          </Text>
        </View>
        <Icon name="arrowInBlue" size={40} />
      </View>
      {figures.map(({ key, icon, hasMonths, title, subTitle }, index) => (
        <View key={key} style={[styles.row, figure]}>
          <StatusDisc icon={icon} hasMonths={hasMonths} />
          <View style={styles.texts}>
            <Text variant="xs" color="body500" {...idOf(`DetailTitle_${index}`)}>
              {title}
            </Text>
            <Text font="DMSansSemiBold" {...idOf(`DetailSubTitle_${index}`)}>
              {subTitle}
            </Text>
          </View>
        </View>
      ))}
    </TouchableOpacity>
  );
}

/** Grey when no month went this way: a red disc beside "no follow-up" would alarm for nothing. */
function StatusDisc({ icon, hasMonths }: Pick<PaymentPerformanceFigure, 'icon' | 'hasMonths'>) {
  // With months, hourGlass is orange, pen takes the error colour, and an icon without an entry in
  // DISCS, such as checkRoundGreen, falls back to successLight.
  const color = hasMonths ? (DISCS[icon] ?? 'successLight') : 'body300';
  const tintColor = hasMonths ? 'secondaryText' : 'body500';

  // The tick brings its own disc.
  if (!DISCS[icon]) return <Icon name={icon} size={40} color={color} tintColor={tintColor} />;
  // The icon gets half the disc's size, 20 in 40, so that the whole mark is as large as a tick
  // that is drawn at 40 by itself.
  return (
    <IconDisc size={40} color={color}>
      <Icon name={icon} size={20} tintColor={tintColor} />
    </IconDisc>
  );
}

const performanceLinkStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    figure: { padding: spacing(12), borderRadius: radius.sm, backgroundColor: colors.secondaryBackground },
  });
