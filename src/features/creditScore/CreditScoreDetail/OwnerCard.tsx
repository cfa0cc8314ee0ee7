import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ReportDetail } from '@/features/reports/reportTypes';

import { CREDIT_SCORE_DETAIL_STRINGS as STRINGS } from '../creditScoreStrings';
import { creditScoreDetailStyle } from './creditScoreDetailStyle';

export function OwnerCard({ report }: { report: ReportDetail }) {
  const styles = useThemedStyle(creditScoreDetailStyle);
  const rows = [
    [STRINGS.REPORT_OWNER, report.reportOwner],
    [STRINGS.REFERENCE_NO, report.referenceNo],
    [STRINGS.REPORT_DATE_PREFIX, report.reportDate],
    [STRINGS.TCKN, report.tcknVkn],
  ];

  return (
    <View style={styles.card}>
      {rows.map(([label, value]) => (
        <View key={label} style={styles.ownerRow}>
          <Text color="body500">{label}</Text>
          <Text font="DMSansMedium" align="right" selectable style={styles.wide}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}
