import { useState } from 'react';
import { View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { LineChartWithTabs } from '@/components/LineChart/LineChartWithTabs';
import { usePlainChart } from '@/components/LineChart/usePlainChart';
import { Tab } from '@/components/Tab/Tab';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { hasNoCheque, type MonthlySeries, markedMonthsOf } from '../monthlySeries';
import { Heading } from './Heading';

interface MonthlyChartProps {
  series: MonthlySeries;
  ids: Record<'title' | 'sentence', ElementIdProps> & { chart?: ElementIdProps };
}

const TABS = [
  { key: 0, title: 'financialreports.lastsixmonths', none: 'financialreports.past6monthsaxplanation' },
  { key: 1, title: 'financialreports.nextsixmonths', none: 'financialreports.next6monthsaxplanation' },
] as const;

/** How many cheques a drawer has written for each of the past, or the next, six months. */
export function MonthlyChart({ series, ids }: MonthlyChartProps) {
  const look = usePlainChart();
  const { spacing, fontScale } = useResponsive();
  const { t } = useAppTranslation();
  const [activeTab, setActiveTab] = useState<0 | 1>(0);
  const months = series[activeTab];

  function sentence() {
    const monthandyear = markedMonthsOf(months);
    if (monthandyear) return t('financialreports.increasenumofchecks', { monthandyear });
    return hasNoCheque(months) ? t(TABS[activeTab].none) : '';
  }

  return (
    <View {...ids.chart}>
      <LineChartWithTabs
        dataProps={{ data: months, defaultMonthIndex: months.length - 1 }}
        styleProps={{
          ...look.styleProps,
          topContentStyle: {
            paddingHorizontal: spacing(16),
            paddingTop: spacing(16),
            gap: spacing(12),
            marginBottom: -spacing(24),
          },
        }}
        gridProps={look.gridProps}
        topContentChildren={
          <>
            <Heading {...ids.title}>{t('financialreports.numofchecksdrawn')}</Heading>
            <Tab tabs={TABS} activeTab={activeTab} onChangeTab={tab => setActiveTab(tab ? 1 : 0)} />
            {/* Keeps its room without a sentence, so that the chart stands still when the tab changes. */}
            <Text
              variant="xs"
              color="body500"
              style={{ lineHeight: fontScale(17), minHeight: fontScale(34) }}
              {...ids.sentence}
            >
              {sentence()}
            </Text>
          </>
        }
      />
    </View>
  );
}
