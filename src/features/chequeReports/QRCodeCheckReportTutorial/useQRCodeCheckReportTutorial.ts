import { useState } from 'react';

import { productLabelOf } from '@/features/reports/products';
import { useProductEvents } from '@/features/reports/useProductEvents';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { sampleMonthlySeries } from '../monthlySeries';
import { useScanForReport } from '../useScanForReport';

export function useQRCodeCheckReportTutorial() {
  const { t } = useAppTranslation();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const { reportPurchasePress } = useProductEvents(productLabelOf('qrReport'));
  const scan = useScanForReport();
  const [sampleMonths] = useState(() => sampleMonthlySeries(new Date()));

  return {
    sampleMonths,
    buttonTitle: t(isAuthenticated ? 'financialreports.getreport' : 'common.login.button'),
    bottomButtonAction() {
      reportPurchasePress();
      scan();
    },
  };
}
