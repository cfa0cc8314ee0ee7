/*
 * Draws a titled grid of calculator shortcuts from a list of tools, whose titles are CMS keys
 * translated here. A press first records the tool's kind in the store and then opens its screen.
 * Nothing is passed through navigation, so the store is the one link between the pressed cell and
 * the calculator.
 */
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { Icon } from '@/components/Icon/Icon';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { setCalculationToolType } from '@/features/calculationTools/calculationToolsSection';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch } from '@/store/hooks';

import type { CalculationTools } from './calculationTools';

/**
 * The identifiers carry the Dashboard screen's name wherever the card is shown, Discover included.
 * The kmh cell's text, for instance, is named calculationToolsCardItemTitle_kmh.
 */
const textIds = (name: string) => ElementIDs.text(ScreenNames.Dashboard, `calculationToolsCard${name}`);

/** A grid of shortcuts to the calculators. */
export function CalculationToolsCard({ title, content }: CalculationTools) {
  const styles = useThemedStyle(calculationToolsCardStyle);
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();

  // The kind is dispatched before navigating, so the calculator finds it in the store on its first
  // render. In the other order it could start with the kind of an earlier visit.
  function open({ key, navigateName }: (typeof content)[number]) {
    dispatch(setCalculationToolType(key));
    navigate(navigateName);
  }

  return (
    <View>
      <SectionHeader title={t(title)} titleIds={textIds('Title')} />
      <View style={styles.grid} {...ElementIDs.list(ScreenNames.Dashboard, 'calculationToolsCardList')}>
        {content.map(tool => (
          <TouchableOpacity key={tool.elementKey} onPress={() => open(tool)} style={styles.cell}>
            <Icon name={tool.iconName} size={24} tintColor="accentText" />
            <Text
              font="DMSansMedium"
              numberOfLines={2}
              style={styles.name}
              {...textIds(`ItemTitle_${tool.elementKey}`)}
            >
              {t(tool.title)}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

/**
 * Two cells fit in a row: their bases take 90% and leave room for the gap, while a third would
 * need 135% and wraps. Growing fills the rest of the row, so with an odd number of tools the last
 * cell would stretch over the full width.
 */
const calculationToolsCardStyle = ({ colors, radius }: AppTheme, { spacing, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    grid: { marginTop: spacing(16), flexDirection: 'row', flexWrap: 'wrap', gap: spacing(8) },
    cell: {
      flexBasis: '45%',
      flexGrow: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(8),
      minHeight: responsiveHeight(64),
      paddingHorizontal: spacing(12),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    name: { flex: 1 },
  });
