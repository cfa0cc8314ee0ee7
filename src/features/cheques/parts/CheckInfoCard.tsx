/*
 * Draws a figure under its title, as a card that takes half a row or a whole one. The length of
 * the value decides the width through `needsWholeRow`, and the flex styles at the end turn that
 * into a layout inside `CheckInfoCardPair`. The title is plain text or, on request, the button of
 * an `ExplainedTotal`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { needsWholeRow } from '../needsWholeRow';
import { ExplainedTotal } from './ExplainedTotal';

interface CheckInfoCardProps {
  /** Ends the element identifiers. */
  idKey?: string;
  title: string;
  value?: string;
  /** The title then opens a sheet that explains a total of amounts. */
  showInfoIcon?: boolean;
  /**
   * Has an effect only with `showInfoIcon`; if it is missing then, the sheet shows its general
   * text.
   */
  infoContent?: string;
}

/** One figure under its title. Two stand side by side in a `CheckInfoCardPair`, unless one needs the whole row. */
export function CheckInfoCard({ idKey, title, value, showInfoIcon, infoContent }: CheckInfoCardProps) {
  const styles = useThemedStyle(checkInfoCardStyle);
  const screen = useScreenPart();
  // With the `idKey` "total" the names are "label_total" and "value_total". Cards that share a
  // screen need different keys, or their identifiers collide.
  const ids = (name: string) => ElementIDs.text(screen, idKey ? `${name}_${idKey}` : name);

  // Built once for both branches below, so the title keeps its look and identifiers whether or not
  // it can be pressed.
  const heading = (
    <Text variant="xs" color="accentText" align="center" style={styles.title} {...ids('label')}>
      {title}
    </Text>
  );

  return (
    <View style={[styles.card, needsWholeRow(value) && styles.wholeRow]}>
      {showInfoIcon ? (
        <ExplainedTotal content={infoContent} style={styles.button}>
          {heading}
        </ExplainedTotal>
      ) : (
        heading
      )}
      <Text
        font="SpaceGroteskSemiBold"
        variant="lg"
        align="center"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.6}
        {...ids('value')}
      >
        {value}
      </Text>
    </View>
  );
}

/**
 * Wrapping lets a card with a long value push the other onto the next row, where that one grows to
 * the full width too.
 */
export function CheckInfoCardPair({ children }: { children: ReactNode }) {
  return <View style={useThemedStyle(checkInfoCardStyle).pair}>{children}</View>;
}

const checkInfoCardStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    pair: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(12) },
    card: {
      flexGrow: 1,
      flexBasis: '40%',
      justifyContent: 'center',
      gap: spacing(6),
      paddingVertical: spacing(16),
      paddingHorizontal: spacing(10),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    wholeRow: { flexBasis: '100%' },
    button: { justifyContent: 'center' },
    title: { flexShrink: 1, lineHeight: 16 },
  });
