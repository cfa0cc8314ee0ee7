/*
 * Draws the menu of the calculators with a strip of tips below it. The rows and the tips come from
 * calculatorMenu, so a calculator is added there and not here. A press stores the kind of the
 * chosen calculator and then opens its screen; the store, not a route parameter, carries the
 * choice onwards. Both components take their styles from the one sheet at the end.
 */
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { GradientContainer } from '@/components/GradientContainer/GradientContainer';
import { MenuItem } from '@/components/MenuItem/MenuItem';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Strip } from '@/components/Strip/Strip';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch } from '@/store/hooks';

import { setCalculationToolType } from '../calculationToolsSection';
import { CALCULATOR_TOOLS_MENU, FINANCIAL_OFFERS, type MenuRow } from './calculatorMenu';

/**
 * Goes into the element identifiers of the menu, the heading and the tips.
 */
const SCREEN = ScreenNames.CalculationTools;

/** The menu of the calculators, and the tips under it. */
export function CalculationTools() {
  const styles = useThemedStyle(calculationToolsStyle);
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();

  function open({ key, route }: MenuRow) {
    // Stored before the navigation, so the screen that opens already finds the kind of its
    // calculator in the store.
    dispatch(setCalculationToolType(key));
    // A row without a route has no screen to open, so a press on it ends here.
    if (route) navigate(route);
  }

  // The missing route is also what marks a row as coming soon, so giving a row its route is enough
  // to open it to members. The strip takes its gap as a number, read from the sheet, and the
  // numeric keys of the tips are made strings for keyExtractor.
  return (
    <View style={styles.page}>
      <View style={styles.menu}>
        {CALCULATOR_TOOLS_MENU.map(row => (
          <MenuItem
            key={row.key}
            {...ElementIDs.text(SCREEN, row.testID)}
            title={t(row.title)}
            iconName={row.iconName}
            isSoon={!row.route}
            onPress={() => open(row)}
          />
        ))}
      </View>
      <SectionHeader title="Revurazo Rud Öneriler" titleIds={ElementIDs.text(SCREEN, 'offersTitle')} />
      <Strip
        {...ElementIDs.list(SCREEN, 'offersList')}
        gap={styles.offers.gap}
        data={FINANCIAL_OFFERS}
        keyExtractor={({ key }) => String(key)}
        renderItem={({ item }) => <OfferCard item={item} />}
      />
    </View>
  );
}

/**
 * A tip is there to be read, not pressed: it has the role of a text and no press handler. Its
 * content is cut after three lines.
 */
function OfferCard({ item }: { item: (typeof FINANCIAL_OFFERS)[number] }) {
  const styles = useThemedStyle(calculationToolsStyle);

  return (
    <GradientContainer
      {...ElementIDs.text(SCREEN, `offer_${item.key}`)}
      accessibilityRole="text"
      customStyle={styles.offer}
    >
      <Text color="secondaryText" numberOfLines={3} style={styles.tip}>
        {item.content}
      </Text>
    </GradientContainer>
  );
}

/**
 * The theme is not needed here, as the sheet holds distances and a line height and no colours. The
 * line height follows the font scale, so the lines of a tip keep their distance when the text
 * grows.
 */
const calculationToolsStyle = (_: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { padding: spacing(24), paddingTop: spacing(16) },
    menu: { marginBottom: spacing(24) },
    offers: { gap: spacing(12) },
    offer: { marginRight: 0 },
    tip: { lineHeight: fontScale(20) },
  });
