/*
 * Gathers the state and data of the compass screen from its route parameters. The product reads
 * and the commercial limits are both requested for the same reference number. The tabs are derived
 * anew on each render, so their counts follow the reads as answers arrive.
 */
import { useState, useLayoutEffect } from 'react';

import { useRead } from '@/components/screenHooks/useRead';
import { setClearReport } from '@/features/reports/creditScoreReportSection';
import { reportService } from '@/features/reports/reportService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch } from '@/store/hooks';

import { readCommercialRisk } from '../commercialRisk';
import { requestAbout } from '../financalCompassService';
import type { FinancialCompassParams } from '../financialCompassRoutes';
import { useFinancialCompass } from '../useFinancialCompass';
import { getMenuTabs } from './menuTabs';

export function useFinancialCompassScreen(params: FinancialCompassParams | undefined) {
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();
  // The parameter sets the first tab only; a later change of it does not move the selection.
  const [activeTab, setActiveTab] = useState(params?.selectedTabs ?? 0);
  const referenceNo = params?.referenceNo;
  // An explicit flag wins, even false beside a reference number. Without the flag, having a
  // reference number means somebody else's report.
  const isThirdPerson = params?.isThirdPerson ?? Boolean(referenceNo);
  const compass = useFinancialCompass(referenceNo);
  const limits = useRead(
    reportService.endpoints.getCommercialLimitAndRiskReport,
    requestAbout(referenceNo),
    readCommercialRisk,
  );

  const isFromDashboard = params?.screenVariant === ScreenNames.Dashboard;
  // A layout effect runs before the screen is painted, so the stored report is cleared by then. It
  // happens only on arrival from the dashboard.
  useLayoutEffect(() => {
    if (isFromDashboard) dispatch(setClearReport());
  }, [dispatch, isFromDashboard]);

  return { tabs: getMenuTabs(compass, isThirdPerson, t), activeTab, setActiveTab, compass, limits, isThirdPerson };
}
