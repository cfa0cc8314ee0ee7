/*
 * Shows the remaining time of a request in a row, and below it an alert once the time is up. It
 * only draws the number it is given; the countdown is the caller's.
 */
import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { formatMinutes } from '../useRequestTime';

interface TimeLeftProps {
  /**
   * Whole minutes that stop at 0: the alert appears at exactly 0, so a negative number would not
   * bring it up.
   */
  minutes: number;
  ids: Partial<Record<'remainingRow' | 'remainingText' | 'remainingValue' | 'expiredText', ElementIdProps>>;
}

export function TimeLeft({ minutes, ids }: TimeLeftProps) {
  const { t } = useAppTranslation();

  return (
    <>
      <View style={styles.row} {...ids.remainingRow}>
        <Text font="DMSansMedium" variant="md" allowFontScaling={false} {...ids.remainingText}>
          {t('settings.reportsharingapprovals.remainingtime')}:
        </Text>
        <Text font="SpaceGroteskSemiBold" variant="md" color="error" allowFontScaling={false} {...ids.remainingValue}>
          {formatMinutes(minutes)}
        </Text>
      </View>
      {minutes === 0 && (
        <Text role="alert" font="DMSansMedium" color="error" align="center" {...ids.expiredText}>
          {t('common.time.expired')}
        </Text>
      )}
    </>
  );
}

/**
 * Label and value have different fonts, so they are lined up by baseline and not by box.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'baseline', gap: 6 } });
