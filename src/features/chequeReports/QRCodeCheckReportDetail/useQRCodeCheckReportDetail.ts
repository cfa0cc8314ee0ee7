import { useBackRule } from '@/components/screenHooks/useBackRule';
import { resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import { useChequeReport } from '../useChequeReport';
import { useScanForReport } from '../useScanForReport';
import { readQrReport } from './readQrReport';

export function useQRCodeCheckReportDetail(referenceNo: string | undefined) {
  const scanAnother = useScanForReport();
  const report = useChequeReport(referenceNo, readQrReport);

  useBackRule({ onBack: () => resetStackWithTab(ScreenNames.Operations), isArrowOnly: true });

  return { ...report, scanAnother };
}
