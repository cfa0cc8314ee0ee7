import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import type { HistoryRow } from '@/features/reports/history/historyQuery';

import { DateTile } from '../parts/DateTile';
import { recordRowStyle } from '../parts/recordRowStyle';
import { PastReportsIDs } from './PastReportsIDs';

interface ReportHistoryRowProps {
  row: HistoryRow;
  index: number;
  onPress: (row: HistoryRow) => void;
}

export function ReportHistoryRow({ row, index, onPress }: ReportHistoryRowProps) {
  const styles = useThemedStyle(recordRowStyle);
  const [day, month, year, time] = row.date.split(/[. ]/);

  return (
    <TouchableOpacity {...PastReportsIDs.row(index)} onPress={() => onPress(row)} style={styles.row}>
      <DateTile {...{ day, month, year, time }} />
      <Text font="DMSansMedium" variant="md" numberOfLines={1} style={styles.middle}>
        {row.name}
      </Text>
      <Icon name="right" size={24} />
    </TouchableOpacity>
  );
}
