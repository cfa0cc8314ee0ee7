// No screen uses this today.
import { useState } from 'react';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

const PERIODS = [
  'financialreports.last1year',
  'financialreports.last2years',
  'financialreports.last3years',
  'financialreports.last5years',
  'financialreports.last7years',
  'financialreports.last10years',
];

/** A drawer's yearly amounts, cut to a chosen number of years and divided by the kind of cheque. */
export function useCheckDetailsDrawn<Row extends { type: string }>({
  drawerCheckSummaryList = [],
}: {
  drawerCheckSummaryList?: Row[];
}) {
  const { t } = useAppTranslation();
  const [selectedPeriod, setSelectedPeriod] = useState(t('financialreports.last10years'));
  // A period's words name its years in either language.
  const years = Number(/\d+/.exec(selectedPeriod)?.[0] ?? 10);
  const filteredData = drawerCheckSummaryList.slice(0, years);

  return {
    selectedPeriod,
    setSelectedPeriod,
    periodOptions: PERIODS.map(key => ({ label: t(key), value: t(key) })),
    filteredData,
    forwardDatedChecks: filteredData.filter(({ type }) => type === 'V'),
    presentedChecks: filteredData.filter(({ type }) => type === 'OKG'),
  };
}
