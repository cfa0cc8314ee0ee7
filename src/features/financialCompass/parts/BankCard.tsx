/*
 * Draws the dark card of one bank, with a header of mark, date and optional arrow above whatever
 * figures the caller passes as children. The caller makes the identifiers with bankCardIds and
 * hands them in, so the card and its figures share one title and key. Whether onPress is given
 * decides both the arrow and the kind of wrapper.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { Gradient } from '@/components/Gradient/Gradient';
import type { ImageKey } from '@/components/Picture/Images';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import { Palette } from '@/components/theme/palette';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ArrowBadge } from './ArrowBadge';
import { compassStyle } from './compassStyle';

/** The identifiers of a list's card. Their screen part is a title, blanks and all. */
export function bankCardIds(title: string, elementKey: number) {
  // The key ends each name and keeps the cards of one list apart: with key 2, the debt's value is
  // named totalDebtValue_2 and its label totalDebtLabel_2.
  const text = (name: string) => ElementIDs.text(title, `${name}_${elementKey}`);
  const figure = (name: string) => ({ label: text(`${name}Label`), value: text(`${name}Value`) });
  return {
    card: ElementIDs.button(title, `card_${elementKey}`),
    lastUpdated: figure('lastUpdated'),
    totalDebt: figure('totalDebt'),
    totalLimit: figure('totalLimit'),
    infoText: text('infoText'),
  };
}

interface BankCardProps {
  ground: ImageKey;
  mark: ReactNode;
  reportedOn?: string;
  /**
   * The card itself uses only the card and lastUpdated entries.
   */
  ids: ReturnType<typeof bankCardIds>;
  /** Without it the card has no arrow, and takes no touches. */
  onPress?: () => void;
  children: ReactNode;
}

/** What one bank reports: its mark and the report's date, over the figures. */
export function BankCard({ ground, mark, reportedOn, ids, onPress, children }: BankCardProps) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();

  // Built once, because both wrappers below hold the same face. The gradient runs to the same
  // colour with 00 appended as its alpha, so Palette.SHARK has to be a six-digit hex colour. A
  // missing or empty date shows as a dash.
  const face = (
    <Picture name={ground} style={styles.darkCard}>
      <Gradient colors={[Palette.SHARK, `${Palette.SHARK}00`]} start={{ x: 1.3, y: -0.3 }} end={{ x: 0.3, y: 0.6 }} />
      <View style={styles.row}>
        {mark}
        <View style={styles.texts}>
          <Text variant="xs" color="secondaryText" numberOfLines={1} style={styles.muted} {...ids.lastUpdated.label}>
            {`${t('financialcompass.updatedate')}:`}
          </Text>
          <Text font="DMSansMedium" variant="xs" color="secondaryText" numberOfLines={1} {...ids.lastUpdated.value}>
            {reportedOn || '-'}
          </Text>
        </View>
        {onPress && <ArrowBadge />}
      </View>
      {children}
    </Picture>
  );

  // Both wrappers carry the same card identifier, so a card is found by it whether or not it can
  // be pressed.
  if (!onPress) return <View {...ids.card}>{face}</View>;
  return (
    <TouchableOpacity activeOpacity={0.7} onPress={onPress} style={styles.pressable} {...ids.card}>
      {face}
    </TouchableOpacity>
  );
}
