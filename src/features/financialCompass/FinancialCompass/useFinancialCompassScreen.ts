import { useState, useLayoutEffect } from 'react';

import { useRead } from '@/components/screenHooks/useRead';
import { setClearReport } from '@/features/reports/creditScoreReportSection';
import { reportService } from '@/features/reports/reportService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector, useAppDispatch } from '@/store/hooks';

import { readCommercialRisk } from '../commercialRisk';
import { selectSubject } from '../compassSubject';
import type { FinancialCompassParams } from '../financialCompassRoutes';
import { useCompassAnswers } from '../useCompassAnswers';
import { useFinancialCompass } from '../useFinancialCompass';
import { useValueAtOpening } from '../useValueAtOpening';
import { getMenuTabs } from './menuTabs';

export function useFinancialCompassScreen(params: FinancialCompassParams | undefined) {
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();
  const [activeTab, setActiveTab] = useState(params?.selectedTabs ?? 0);
  const subject = useSubject(params);
  useFinancialCompass(subject);
  const { reads, isThirdPerson } = useCompassAnswers(subject);
  const limits = useRead(
    reportService.endpoints.getCommercialLimitAndRiskReport,
    subject ? { raporReferansNo: subject } : {},
    readCommercialRisk,
  );

  const isFromDashboard = params?.screenVariant === ScreenNames.Dashboard;
  useLayoutEffect(() => {
    if (isFromDashboard) dispatch(setClearReport());
  }, [dispatch, isFromDashboard]);

  return { tabs: getMenuTabs(reads, isThirdPerson, t), activeTab, setActiveTab, subject, reads, limits, isThirdPerson };
}

/** The dashboard and a link mean the member. A report's total tile names no reference: its page has asked already. */
function useSubject(params: FinancialCompassParams | undefined) {
  const { referenceNo, screenVariant } = params ?? {};
  const askedAbout = useValueAtOpening(useAppSelector(selectSubject), params);
  const isFromReport = screenVariant !== undefined && screenVariant !== ScreenNames.Dashboard;
  return referenceNo || (isFromReport ? askedAbout : null);
}
