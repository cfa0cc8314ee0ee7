/*
 * Lists report dates as numbered rows and marks those whose report has been produced. It keeps the
 * order it is given and serves the real calendar and a simulated one alike.
 */
import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { regularReportSettingsStyle } from './regularReportSettingsStyle';
import type { ReportDate } from './reportCalendar';

export function ReportDates({ dates }: { dates: ReportDate[] }) {
  const styles = useThemedStyle(regularReportSettingsStyle);
  const { t } = useAppTranslation();
  // The marks have a column of their own, so that the dates stand under one another.
  const hasMarks = dates.some(({ isProduced }) => isProduced);

  // If the first of three reports is produced, the other two rows get an empty box as wide as the
  // mark. If none is, no row has the box and the dates reach the edge. The index is part of the
  // key because the same date may occur twice, and plus one it gives the report's number. The icon
  // alone says nothing to a screen reader, so its wrapper carries the label.
  return (
    <View style={styles.calendar}>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="md" style={styles.heading}>
        {t('mypackages.explanation.7')}
      </Text>
      {dates.map(({ date, isProduced }, index) => (
        <View key={`${date}-${index}`} style={styles.row}>
          <Text color="body500" style={styles.fill}>
            {t('mypackages.report', { value: index + 1 })}
          </Text>
          <Text font="DMSansMedium" color="accentText" style={styles.date}>
            {date}
          </Text>
          {isProduced ? (
            <View accessible role="img" aria-label={t('mypackages.report.produced')} style={styles.mark}>
              <Icon name="greenCircleCheck" size={20} />
            </View>
          ) : (
            hasMarks && <View style={styles.mark} />
          )}
        </View>
      ))}
    </View>
  );
}
