import { useSheet } from '@/components/BottomSheet/useSheet';

import { COMMERCIAL_SHORTCUT_LIST, SHORTCUT_LIST } from '../constants/shortcuts';
import { DashboardFrame } from '../DashboardFrame/DashboardFrame';
import { StartUpSheets } from '../guards/StartUpSheets';
import { DebtLimitRatioCard } from '../parts/DebtLimitRatioCard/DebtLimitRatioCard';
import { GaugeCardGround } from '../parts/GaugeCard';
import { TurkeyAverageCard } from '../parts/TurkeyAverageCard';
import { CreditScoreCard } from './CreditScoreCard';
import { MemberSections } from './MemberSections';
import { PurchaseSheets } from './PurchaseSheets';
import { CommercialShortcutBar, ShortcutBar } from './ShortcutBar';
import { UnauthorizedSheet } from './UnauthorizedSheet';
import { useMemberDashboard } from './useMemberDashboard';
import { usePastReportsProbe } from './usePastReportsProbe';

export function MemberDashboard() {
  const { dashboard, guards, isCommercial } = useMemberDashboard();
  const { unauthorizedSheet, openPastReports } = usePastReportsProbe();
  const modalRefs = { creditScore: useSheet(), riskReport: useSheet(), commercialRiskReport: useSheet() };

  const limits = dashboard.commercialLimit;
  const note = dashboard.creditNote?.showCreditScoreCard ? dashboard.creditNote : undefined;
  const cardWithoutScore = dashboard.creditNoteNewServiceIsLoading ? <GaugeCardGround /> : <TurkeyAverageCard />;

  const overview = isCommercial ? (
    <>
      <DebtLimitRatioCard
        totalDebt={limits?.toplamBorc}
        totalLimit={limits?.toplamLimit}
        toplamLimitBorcOrani={limits?.toplamLimitBorcOrani}
        lastUpdated={limits?.guncellemeTarihi}
        progress={limits?.progress}
      />
      <CommercialShortcutBar items={COMMERCIAL_SHORTCUT_LIST} modalRefs={modalRefs} onPres={openPastReports} />
    </>
  ) : (
    <>
      {note ? <CreditScoreCard note={note} onDetailedView={guards.handleDetailedViewNavigate} /> : cardWithoutScore}
      <ShortcutBar items={SHORTCUT_LIST} modalRefs={modalRefs} />
    </>
  );

  return (
    <>
      <DashboardFrame creditScore={note?.creditScore} creditStatus={note?.creditNoteStatus} overview={overview}>
        <MemberSections dashboard={dashboard} isCommercial={isCommercial} />
      </DashboardFrame>
      <PurchaseSheets modalRefs={modalRefs} />
      <UnauthorizedSheet sheet={unauthorizedSheet} />
      <StartUpSheets guards={guards} />
    </>
  );
}
