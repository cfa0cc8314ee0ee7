import { useState } from 'react';
import { ScrollView } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import { Tab } from '@/components/Tab/Tab';
import { useTheme } from '@/components/theme/useTheme';
import { CheckSummaryCard } from '@/features/chequeReports/drawnCheques/CheckSummaryCard';
import { MonthlyCheckCard } from '@/features/chequeReports/drawnCheques/MonthlyCheckCard';
import { PeriodSelectionModal } from '@/features/chequeReports/drawnCheques/PeriodSelectionModal';
import { tabsData } from '@/features/chequeReports/drawnCheques/tabsData';
import { useCheckDetailsDrawn } from '@/features/chequeReports/drawnCheques/useCheckDetailsDrawn';
import { getMonthNameFromTerm } from '@/features/chequeReports/reportTerms';

const YEARS = ['2027', '2026', '2025', '2024'].map((term, index) => ({
  term,
  type: index ? 'OKG' : 'V',
  lowestAmount: `${12 + index}.400 TL`,
  highestAmount: `${1 + index}.250.000 TL`,
  averageAmount: `${184 + index}.350 TL`,
}));

export default function DrawnCheques() {
  const { colors } = useTheme().theme;
  const drawn = useCheckDetailsDrawn({ drawerCheckSummaryList: YEARS });
  const sheet = useSheet();
  const [activeTab, setActiveTab] = useState(0);

  return (
    <ScrollView
      style={{ backgroundColor: colors.secondaryBackground }}
      contentContainerStyle={{ gap: 12, padding: 24 }}
    >
      <Button variant="outline" title={drawn.selectedPeriod} onPress={() => sheet.open()} />
      {drawn.forwardDatedChecks.map(year => (
        <CheckSummaryCard key={year.term} {...year} showButton buttonText="İleri Vadeli" />
      ))}
      {drawn.presentedChecks.map(year => (
        <CheckSummaryCard key={year.term} {...year} />
      ))}
      <Tab
        tabs={tabsData.map(({ key, label }) => ({ key, title: label }))}
        activeTab={activeTab}
        onChangeTab={setActiveTab}
      />
      <MonthlyCheckCard
        month={getMonthNameFromTerm('1', new Date(2026, 9))}
        checkCount="14"
        totalAmount="2.580.900 TL"
      />
      <PeriodSelectionModal
        sheet={sheet}
        options={drawn.periodOptions}
        selectedPeriod={drawn.selectedPeriod}
        onSelectPeriod={drawn.setSelectedPeriod}
      />
    </ScrollView>
  );
}
