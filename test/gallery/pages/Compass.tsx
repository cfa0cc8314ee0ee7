import { View, ScrollView } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { readCommercialRisk } from '@/features/financialCompass/commercialRisk';
import { CircleIndicator } from '@/features/financialCompass/parts/CircleIndicator';
import { CommercialCardInfo } from '@/features/financialCompass/parts/CommercialCardInfo';
import { CommercialLimitDetailSummary } from '@/features/financialCompass/parts/CommercialLimitDetailSummary';
import { compassStyle } from '@/features/financialCompass/parts/compassStyle';
import { DualLineChart } from '@/features/financialCompass/parts/DualLineChart/DualLineChart';
import { InfoCards } from '@/features/financialCompass/parts/InfoCards';
import { ScrollableTabsView } from '@/features/financialCompass/parts/ScrollableTabsView';
import { useCommercialLimit } from '@/features/financialCompass/parts/useCommercialLimit';

const TABS = ['Özet', 'Kredi Geçmişi', 'Gecikmeler', 'Borç Seyri'].map((label, index) => ({
  key: String(index),
  label,
  elementKey: `tab${index}`,
}));

const RISK = readCommercialRisk({
  toplamLimit: '12.500.000 TL',
  toplamBorc: '4.762.180 TL',
  gecikmedekiBorcToplami: '18.400 TL',
  gecikmedekiHesapSayisi: 1,
});

const MONTHS = 'Ocak Şubat Mart Nisan Mayıs Haziran Temmuz Ağustos Eylül Ekim Kasım Aralık'.split(' ');
/** A year with a full limit, a debt above it, a month that was not reported, and an overpayment. */
const DEBTS = [12, 30, 50, 50, 50, 58, 41, undefined, 22, 9, -4, 16];
const TREND = MONTHS.map((month, index) => {
  const debt = DEBTS[index];
  return { month, year: '2026', limit: 50_000, debt: debt && debt * 1000, currency: 'TL' };
});

export default function Compass() {
  const styles = useThemedStyle(compassStyle);
  const { colors } = useTheme().theme;
  const { infoCards } = useCommercialLimit(RISK);
  const sections = [
    <CommercialCardInfo
      key="card"
      totalLimit="12.500.000,00 TL"
      totalDebt="4.762.180,45 TL"
      progress={38}
      lastUpdated="24.12.2026"
    />,
    <CommercialLimitDetailSummary
      key="summary"
      numberOfFinancialInstitutionsReporting="3"
      latestLimitDate="12.07.2026"
      firstCreditUsageDate="12.08.2017"
      lastCreditUsageDate=" "
    />,
    <InfoCards key="tiles" entries={infoCards} />,
    <View key="trend" style={styles.card}>
      <CircleIndicator
        type="debt_limit"
        value="%25,5"
        label="Borç Limit Oranı"
        primaryLegend="Limit"
        secondaryLegend="Borç"
        chartVisible
      />
      <DualLineChart data={TREND} defaultMonthIndex={3} names={{ limit: 'Limit', debt: 'Borç' }} />
    </View>,
  ];

  return (
    <ScrollView style={{ paddingTop: 24, backgroundColor: colors.secondaryBackground }}>
      <ScrollableTabsView
        tabs={TABS}
        renderSection={(_, index) => <View style={styles.page}>{sections[index]}</View>}
      />
    </ScrollView>
  );
}
