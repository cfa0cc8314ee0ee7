// No screen uses this today.
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon } from '@/components/Icon/Icon';
import { Strip } from '@/components/Strip/Strip';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import { useResponsive, type ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { financialFitCard, type FinancialFitCardItem } from './financialFitCards';

interface FinancialFitCardProps {
  /** Without a list, the one card of the financial advice is drawn. */
  data?: FinancialFitCardItem[];
  /**
   * Gives the cards of a passed list the full width. Without data it changes nothing, as the
   * default card has that width already.
   */
  isSingleCard?: boolean;
}

/**
 * Lays the cards out in a strip, keyed by their ids. Only a missing list is replaced by the
 * default card; an empty one stays empty and draws no cards.
 */
export function FinancialFitCard({ data, isSingleCard }: FinancialFitCardProps) {
  const { lang } = useAppTranslation();
  const { theme } = useTheme();
  const responsive = useResponsive();
  const screen = useScreenPart();
  // Cards of a list get a fixed width of spacing(249). Otherwise the card takes the available
  // width less 40, so a width of 390 gives 350.
  const width = data && !isSingleCard ? responsive.spacing(249) : responsive.width - 40;

  return (
    <Strip
      {...ElementIDs.list(screen, 'finansalFitCardList')}
      data={data ?? [financialFitCard(lang)]}
      gap={theme.spacing.md}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <AdviceCard {...item} width={width} />}
    />
  );
}

/**
 * The destination of cards that bring no onPress, such as the one from financialFitCard. The arrow
 * function keeps the press event from being passed on to navigate.
 */
const openProductPage = () => navigate(ScreenNames.FinancialFitTutorial);

/**
 * The id is built into the element ids of the button, the title and the description, which tells
 * the cards of one strip apart. The fallback press applies only when onPress is missing: a warning
 * card with an unknown target has a handler that does nothing, and so does not open the product
 * page.
 */
function AdviceCard({ id, title, description, onPress, width }: FinancialFitCardItem & { width: number }) {
  const styles = useThemedStyle(financialFitCardStyle);
  const screen = useScreenPart();

  return (
    <TouchableOpacity
      {...ElementIDs.button(screen, `finansalFitCardItemButton_${id}`)}
      activeOpacity={0.9}
      onPress={onPress ?? openProductPage}
      style={[styles.card, { width }]}
    >
      <View style={styles.titleRow}>
        <Text
          {...ElementIDs.text(screen, `finansalFitCardItemTitle_${id}`)}
          font="SpaceGroteskSemiBold"
          variant="md"
          style={styles.title}
        >
          {title}
        </Text>
        <Icon name="upRight" size={24} tintColor="accentText" />
      </View>
      <Text {...ElementIDs.text(screen, `finansalFitCardItemDescription_${id}`)} color="body500" numberOfLines={3}>
        {description}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * The title takes all the room in its row, which lets a long one wrap and holds the arrow icon at
 * the right edge.
 */
const financialFitCardStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: { gap: spacing(8), padding: spacing(16), borderRadius: radius.sm, backgroundColor: colors.card },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing(8) },
    title: { flex: 1 },
  });
