/*
 * Lays out entries as wrapping tiles, each with a title over a value. An entry's key does more
 * than tell tiles apart: it goes into their identifiers, and one particular key turns the title
 * into a button that opens an explanation. The context given to the grid is handed down through
 * each tile and is used only to choose the text of that explanation.
 */
import type { ReactNode } from 'react';
import { View, StyleSheet } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { ElementIDs, type ElementIdProps } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon } from '@/components/Icon/Icon';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { ProductKind } from '../products';
import { compassStyle, FIT_ONE_LINE } from './compassStyle';

export interface InfoCardEntry {
  /**
   * Must be unique within a grid, since it is the React key and part of the identifiers label_ and
   * value_. The value of AVAILABLE_LIMIT also makes the tile explain itself.
   */
  key: string;
  title: string;
  subTitle: string;
  /** In the place of those that are made of the key. */
  ids?: Record<'label' | 'value', ElementIdProps>;
}

/** The one tile that explains itself. */
export const AVAILABLE_LIMIT = 'kullanilabilirLimit';

/**
 * The texts for the member's own report are translation keys, those for another person's are fixed
 * sentences; both pass through t. There is no entry for loans.
 */
const EXPLANATIONS = {
  card: {
    own: 'financialcompass.availabellimitinfo.explanation',
    other:
      'Kullanılabilir limit bilgisi açık statülü kredi kart/kartları toplam limitinin kullanıma açık kısmını ifade eder',
  },
  overdraft: {
    own: 'financialcompass.availablelimitsummaryforloan.explanation',
    other: 'Kullanılabilir limit bilgisi açık statülü ek hesaplara ait bilgidir.',
  },
};

interface Context {
  kind?: ProductKind;
  isThirdPerson?: boolean;
}

/** Tiles, two to a row. */
export function InfoCards({ entries, ...context }: Context & { entries: InfoCardEntry[] }) {
  const styles = useThemedStyle(infoCardStyle);

  // Without tiles not even an empty View is left, which would still take up a gap in a parent that
  // spaces its children.
  if (entries.length === 0) return null;
  return (
    <View style={styles.grid}>
      {entries.map(entry => (
        <InfoCard key={entry.key} entry={entry} {...context} />
      ))}
    </View>
  );
}

function InfoCard({ entry: { key, title, subTitle, ids }, ...context }: Context & { entry: InfoCardEntry }) {
  const styles = useThemedStyle(infoCardStyle);
  const screen = useScreenPart();
  const isExplained = key === AVAILABLE_LIMIT;

  // The order of the spreads matters: identifiers given with the entry come last and so replace
  // those made of the key.
  const label = (
    <Text
      font="DMSansMedium"
      variant="xs"
      color="accentText"
      align="center"
      {...ElementIDs.text(screen, `label_${key}`)}
      {...ids?.label}
    >
      {title}
    </Text>
  );

  // A plain tile is read out as one element. The explained one must not be, or a screen reader
  // could not reach the button inside it.
  return (
    <View accessible={!isExplained} style={styles.tile}>
      {isExplained ? <ExplainedLimit {...context}>{label}</ExplainedLimit> : label}
      <Text
        font="SpaceGroteskSemiBold"
        variant="lg"
        align="center"
        {...FIT_ONE_LINE}
        {...ElementIDs.text(screen, `value_${key}`)}
        {...ids?.value}
      >
        {subTitle}
      </Text>
    </View>
  );
}

function ExplainedLimit({ kind, isThirdPerson, children }: Context & { children: ReactNode }) {
  const styles = useThemedStyle(compassStyle);
  const { centred } = useThemedStyle(infoCardStyle);
  const { t } = useAppTranslation();
  const sheet = useSheet();
  const title = t('homepage.financialcompass.availablelimit.title');
  // Anything but an overdraft gets the card's text: kind "loan" or no kind, with isThirdPerson
  // undefined, leads to card.own.
  const explanation = EXPLANATIONS[kind === 'overdraft' ? kind : 'card'][isThirdPerson ? 'other' : 'own'];

  return (
    <>
      <TouchableOpacity hitSlop={14} onPress={() => sheet.open()} style={[styles.line, centred]}>
        {children}
        <Icon name="infoBlue" size={16} />
      </TouchableOpacity>
      <NoticeSheet
        sheet={sheet}
        iconName="infoMessageWhite"
        backgroundColor="primary"
        title={title}
        subTitle={t(explanation)}
      />
    </>
  );
}

/**
 * The 40% basis is what makes two to a row: two tiles take 80% and leave room for the gap, while a
 * third would need 120% and wraps. Growing then fills the row, so an odd last tile becomes as wide
 * as the whole grid.
 */
const infoCardStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(12) },
    tile: {
      flexGrow: 1,
      flexBasis: '40%',
      minWidth: 0,
      justifyContent: 'space-between',
      gap: spacing(4),
      paddingHorizontal: spacing(10),
      paddingVertical: spacing(14),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    centred: { alignSelf: 'center' },
  });
