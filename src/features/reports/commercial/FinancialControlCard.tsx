/*
 * Lays out figures as a wrapping grid of tiles. The grid decides from the number of tiles which
 * ones take a full row, and each tile then picks one of three forms: plain, pressable as a whole,
 * or with a small button of its own. Titles serve as React keys, so they must differ within one
 * list.
 */
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';

import type { FinancialControlTile } from './riskReportDetailControls';

interface FinancialControlCardProps {
  data: FinancialControlTile[];
  /** What is pressed of a tile that leads somewhere. */
  target?: 'button' | 'tile';
}

/** Figures two to a row. The last two, or an odd last one, have a row each. */
export function FinancialControlCard({ data, target = 'button' }: FinancialControlCardProps) {
  const styles = useThemedStyle(financialControlCardStyle);
  // Index of the first full-width tile. Five tiles give 5 - 1 = 4, so only the last is wide; six
  // give 6 - 2 = 4, so the last two are. With one or two tiles it is 0 and all are wide.
  const firstWide = data.length - (data.length % 2 || 2);

  return (
    <View style={styles.grid}>
      {data.map((tile, index) => (
        <Tile key={tile.title} tile={tile} target={target} isWide={index >= firstWide} />
      ))}
    </View>
  );
}

interface TileProps extends Pick<FinancialControlCardProps, 'target'> {
  tile: FinancialControlTile;
  isWide: boolean;
}

function Tile({ tile: { title, value, isClickable, onPress }, target, isWide }: TileProps) {
  const styles = useThemedStyle(financialControlCardStyle);
  const screen = useScreenPart();
  // Shared by all three forms, so that size, background and identifiers stay the same whichever
  // element ends up as the outer one.
  const frame = { style: [styles.tile, isWide && styles.wide], ...ElementIDs.card(screen, 'financial_card') };
  // Drops the press event, so the handler is called without arguments, and a clickable tile
  // without a handler does nothing.
  const press = () => onPress?.();

  const figure = (
    <View style={styles.figure}>
      <Text variant="xs" color="body500" numberOfLines={isWide ? 2 : 3} {...ElementIDs.text(screen, 'title')}>
        {title}
      </Text>
      <Text
        font="SpaceGroteskSemiBold"
        variant="lg"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.6}
        {...ElementIDs.text(screen, 'value')}
      >
        {value}
      </Text>
    </View>
  );

  if (!isClickable) return <View {...frame}>{figure}</View>;
  if (target === 'tile') {
    return (
      <TouchableOpacity onPress={press} {...frame}>
        {figure}
        <Icon name="arrowInBlue" size={40} />
      </TouchableOpacity>
    );
  }
  // Only the icon is pressable here, so it carries the title as its label for screen readers, and
  // hitSlop widens its small touch area.
  return (
    <View {...frame}>
      {figure}
      <TouchableOpacity aria-label={title} hitSlop={6} onPress={press} style={styles.button}>
        <IconDisc size={32}>
          <Icon name="upRight" size={20} tintColor="secondaryText" />
        </IconDisc>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Two bases of 40% and the gap fit in a row but a third would not, and flexGrow then stretches the
 * pair to fill it. A basis of 100% forces a row of its own.
 */
const financialControlCardStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(8) },
    tile: {
      flexBasis: '40%',
      flexGrow: 1,
      flexDirection: 'row',
      gap: spacing(12),
      padding: spacing(16),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    wide: { flexBasis: '100%' },
    figure: { flex: 1, justifyContent: 'space-between', gap: spacing(8) },
    button: { alignSelf: 'flex-start' },
  });
