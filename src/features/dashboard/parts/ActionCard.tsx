// No screen uses this today.
import { StyleSheet, View } from 'react-native';

import { ElementIDs, fixedID, toSnakeCase } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon } from '@/components/Icon/Icon';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** A tile's `value` is its CMS key. */
const ACTION_CARD = {
  product: [
    {
      id: 0,
      value: 'homepage.infoactioncards.riskreport',
      ground: 'blueGradient',
      // `open` is a function, so it navigates on the press and not when this table is built.
      open: () => navigate(ScreenNames.RiskReportTutorial),
    },
    {
      id: 1,
      value: 'homepage.infoactioncards.checkregistrationsystem',
      ground: 'navyGradient',
      // The variant is passed as a route parameter, so this tile starts the steps for a real
      // person.
      open: () => navigate(ScreenNames.CheckRegistrationNonLoginSteps, { screenVariant: 'realPerson' }),
    },
  ],
} as const;

/** Two tiles that promote the risk report and the cheque registration. */
export function ActionCard() {
  const styles = useThemedStyle(actionCardStyle);
  // Each tile asks `c` for its key twice: `value` becomes the title and `desc` the line below. A
  // missing title leaves the text empty, because the optional chaining skips `replaceAll`, which
  // otherwise turns a written backslash and n into a line break.
  const { c } = useAppTranslation();
  const screen = useScreenPart();
  // Both tiles carry this same button id, built from the screen's name. Their titles and
  // descriptions can be told apart, because those ids end in the tile's own `id`, 0 or 1.
  const buttonIds = fixedID(`${toSnakeCase(screen)}_actionCard_button`);

  return (
    <View style={styles.row} {...ElementIDs.list(screen, 'actionCardList')}>
      {ACTION_CARD.product.map(({ id, value, ground, open }) => (
        <TouchableOpacity key={id} {...buttonIds} onPress={open} style={styles.wide}>
          <Picture name={ground} style={styles.tile}>
            <View style={styles.row}>
              <Text
                font="SpaceGroteskSemiBold"
                variant="md"
                color="secondaryText"
                style={styles.wide}
                {...ElementIDs.text(screen, `actionCardItemTitle_${id}`)}
              >
                {c(value).value?.replaceAll('\\n', '\n')}
              </Text>
              <Icon name="upRight" size={24} />
            </View>
            <Text variant="xs" color="secondaryText" {...ElementIDs.text(screen, `actionCardItemDescription_${id}`)}>
              {c(value).desc}
            </Text>
          </Picture>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * `row` lays out both the pair of tiles and the title with its icon. `wide` gives the tiles equal
 * widths, and within a tile it lets the title take the room that the icon leaves. `flexGrow` on
 * `tile` lets the shorter tile's background fill the height of the taller one.
 */
const actionCardStyle = ({ radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: spacing(12) },
    wide: { flex: 1 },
    tile: { flexGrow: 1, gap: spacing(12), padding: spacing(16), borderRadius: radius.sm },
  });
