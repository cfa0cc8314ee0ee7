/*
 * Puts together the dashboard of a logged-in member. useMemberDashboard supplies the reads and the
 * guards; the overview and the sections draw from the reads, and the sheets stand beside the
 * frame, not inside it.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { UnauthorizedSheet } from '@/features/reports/history/UnauthorizedSheet';
import { usePastReportsProbe } from '@/features/reports/history/usePastReportsProbe';

import { COMMERCIAL_SHORTCUT_LIST, SHORTCUT_LIST } from '../constants/shortcuts';
import { DashboardFrame } from '../DashboardFrame/DashboardFrame';
import { StartUpSheets } from '../guards/StartUpSheets';
import { MemberSections } from './MemberSections';
import { CompanyOverviewCard, PersonOverviewCard } from './OverviewCard';
import { PurchaseSheets } from './PurchaseSheets';
import { CommercialShortcutBar, ShortcutBar } from './ShortcutBar';
import { useMemberDashboard } from './useMemberDashboard';

export function MemberDashboard() {
  const { dashboard, guards, isCommercial } = useMemberDashboard();
  const { unauthorizedSheet, openPastReports } = usePastReportsProbe();
  // Created here because the shortcuts and PurchaseSheets must share the same three controls.
  const modalRefs = { creditScore: useSheet(), riskReport: useSheet(), commercialRiskReport: useSheet() };

  // The header takes its score from the credit note for companies too, though their overview card
  // reads the limits.
  const { value: note, kind } = dashboard.creditNote;

  const overview = isCommercial ? (
    <>
      <CompanyOverviewCard read={dashboard.limits} />
      <CommercialShortcutBar items={COMMERCIAL_SHORTCUT_LIST} modalRefs={modalRefs} onPres={openPastReports} />
    </>
  ) : (
    <>
      <PersonOverviewCard read={dashboard.creditNote} onDetailedView={guards.handleDetailedViewNavigate} />
      <ShortcutBar items={SHORTCUT_LIST} modalRefs={modalRefs} />
    </>
  );

  // While the note is loading or has failed, the header is told that the score is unknown,
  // whatever value is held.
  return (
    <>
      <DashboardFrame
        creditScore={note?.creditScore}
        creditStatus={note?.creditNoteStatus}
        isScoreUnknown={kind === 'loading' || kind === 'failed'}
        overview={overview}
      >
        <MemberSections dashboard={dashboard} isCommercial={isCommercial} />
      </DashboardFrame>
      <PurchaseSheets modalRefs={modalRefs} />
      <UnauthorizedSheet sheet={unauthorizedSheet} />
      <StartUpSheets guards={guards} />
    </>
  );
}
