/*
 * Draws a list of recommended products under an optional heading, each row with a title, a
 * description and an arrow button. The heading is a key and goes through the translations; the
 * texts of the rows are shown as the caller gives them. A press on the arrow hands the row's `key`
 * to `openProduct`, which chooses between two tutorial pages. The row's `id` serves as React key
 * and as the end of its element ids, so it has to be unique in the list.
 */
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon } from '@/components/Icon/Icon';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface RecommendedFinancialProductsProps {
  /** A CMS key. */
  title?: string;
  /** `key` is the row's CMS key, or empty; it chooses the page behind the arrow. */
  product: { id: number; key: string; title: string; description?: string }[];
}

/**
 * Compared with the row's `key` letter for letter, so it has to change together with the key that
 * the rows carry.
 */
const RISK_REPORT_KEY = 'homepage.recommendedfinancialproducts.getriskreport';

/**
 * Whatever isn't the risk report's key leads to the financial-fit page, an empty key included. A
 * third product therefore needs a case of its own here, or its arrow opens that page.
 */
const openProduct = (key: string) =>
  navigate(key === RISK_REPORT_KEY ? ScreenNames.RiskReportTutorial : ScreenNames.FinancialFitTutorial);

export function RecommendedFinancialProducts({ title, product }: RecommendedFinancialProductsProps) {
  const styles = useThemedStyle(recommendedFinancialProductsStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // The name is put behind a common prefix: the title of the row with `id` 5 becomes
  // `recommendedFinancialProductsItemTitle_5`.
  const textIds = (name: string) => ElementIDs.text(screen, `recommendedFinancialProducts${name}`);

  return (
    <View style={styles.column}>
      {title ? <SectionHeader title={t(title)} titleIds={textIds('Title')} /> : null}
      <View style={styles.column} {...ElementIDs.list(screen, 'recommendedFinancialProductsList')}>
        {product.map(row => (
          <View key={row.id} style={styles.row}>
            <View style={styles.texts}>
              <Text font="SpaceGroteskSemiBold" variant="md" {...textIds(`ItemTitle_${row.id}`)}>
                {row.title}
              </Text>
              <Text variant="xs" color="body500" style={styles.description} {...textIds(`ItemSubTitle_${row.id}`)}>
                {row.description}
              </Text>
            </View>
            <TouchableOpacity
              hitSlop={4}
              aria-label={row.title}
              onPress={() => openProduct(row.key)}
              {...ElementIDs.button(screen, `recommendedFinancialProductsItemButton_${row.id}`)}
            >
              <Icon name="arrowInBlue" size={40} />
            </TouchableOpacity>
          </View>
        ))}
      </View>
    </View>
  );
}

const recommendedFinancialProductsStyle = ({ colors, radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    column: { gap: spacing(16) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(16),
      padding: spacing(16),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    texts: { flex: 1, gap: spacing(4) },
    description: { lineHeight: fontScale(17) },
  });
