/*
 * Fills the top right corner of the score card with one of two things: the change over the last
 * months, or the report's date. The change is tested first, and the date comes up for display when
 * no change was given at all.
 */
import { View } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Picture } from '../Picture/Picture';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { gradientProgressCardStyle } from './gradientProgressCardStyle';

export interface CardCornerProps {
  /** In per cent. It takes the date's place, even when it is 0 and so not shown. */
  monthlyChange?: { value: number; isIncreasing: boolean };
  reportCreateDate?: string;
}

export function CardCorner({ monthlyChange, reportCreateDate }: CardCornerProps) {
  const styles = useThemedStyle(gradientProgressCardStyle);
  const { t } = useAppTranslation();

  // Tests the number and not the object, so a value of 0 fails here and goes on to the next check.
  if (monthlyChange?.value) {
    const { value, isIncreasing } = monthlyChange;
    return (
      <View style={styles.corner}>
        <Text style={styles.cornerText}>{t('common.last6monthchange')}</Text>
        <View style={styles.change}>
          <Text font="DMSansMedium" color={isIncreasing ? 'malachite' : 'error'}>{`%${value}`}</Text>
          <Picture name={isIncreasing ? 'greenLittleChart' : 'redLittleChart'} style={styles.littleChart} />
        </View>
      </View>
    );
  }
  // With { value: 0 } the object is still truthy, so the corner stays empty even if a date was
  // given.
  if (monthlyChange || !reportCreateDate) return null;
  return (
    <View style={styles.corner}>
      <Text style={styles.cornerText}>Rapor Tarihi:</Text>
      <Text style={styles.cornerText}>{reportCreateDate}</Text>
    </View>
  );
}
