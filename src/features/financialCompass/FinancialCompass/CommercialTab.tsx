/*
 * Decides what the commercial limits tab shows and lays it out. `CommercialTab` sorts out the
 * states of the read; a member's own limits then go to `CommercialRiskSection`, while another
 * person's are taken from their report. Both end in `CommercialLimits`, which draws the shared
 * layout and takes the tiles, heading names and PDF area from its caller. A failure, a refusal and
 * an absence of debt each have a display of their own, so that an error is not read as "no
 * limits".
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { ReadState } from '@/components/ReadState/ReadState';
import type { Read } from '@/components/screenHooks/useRead';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { FINANCIAL_CARDS } from '@/features/reports/commercial/financialCards';
import { FinancialControlCard } from '@/features/reports/commercial/FinancialControlCard';
import { FinancialInfoCard } from '@/features/reports/commercial/FinancialInfoCard';
import { GroupLimitInfoCard } from '@/features/reports/commercial/GroupLimitInfoCard';
import { NoCommercialCredit } from '@/features/reports/commercial/NoCommercialCredit';
import { openNonPerformingLoans } from '@/features/reports/commercial/openNonPerformingLoans';
import {
  RiskReportDetailControls,
  type FinancialControlTile,
} from '@/features/reports/commercial/riskReportDetailControls';
import { ShowPDFArea } from '@/features/reports/commercial/ShowPDFArea';
import type { CommercialLimitRiskSummary } from '@/features/reports/riskReportTypes';
import { useReport } from '@/features/reports/useReport';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { FinancialCompassDetailControls, type CommercialRisk } from '../commercialRisk';
import { compassStyle } from '../parts/compassStyle';
import { EmptyState } from '../parts/EmptyState';
import { useSelfReport } from '../useSelfReport';
import { TransferredDebtsWarningCard } from './TransferredDebtsWarningCard';

const TRANSFERRED_DEBTS_OF_OTHER =
  'Varlık Yönetim Şirketlerine devredilen borçlarınızla ilgili bilgileri, PDF rapor dokümanı üzerinden inceleyebilirsiniz.';

interface CommercialTabProps {
  referenceNo: string | undefined;
  limits: Read<CommercialRisk>;
  isThirdPerson: boolean;
}

/** The fourth tab: commercial limits, the figures of control, and the debts that were handed on. */
export function CommercialTab({ referenceNo, limits, isThirdPerson }: CommercialTabProps) {
  // The order of these checks matters. Loading comes first, for both kinds of viewer. Another
  // person's report comes before the failure checks, so a failed limits read does not hide it. The
  // debt is looked at last, when the read has neither failed nor been refused; a missing or zero
  // `totalDebt` then counts as having no limits.
  if (limits.kind === 'loading') return null;
  // Without a reference there is no report to ask for, so even a third-person view falls through
  // to the limits read.
  if (isThirdPerson && referenceNo) return <CommercialLimitSectionForOther referenceNo={referenceNo} />;
  if (limits.kind === 'failed') return <ErrorStateCommercialLimit onRetry={limits.reload} />;
  if (limits.kind === 'refused') return <ReadState read={limits} />;
  if (!limits.value?.summary.totalDebt) return <EmptyStateCommercialLimit />;
  return <CommercialRiskSection referenceNo={referenceNo} risk={limits.value} />;
}

interface CommercialRiskSectionProps {
  referenceNo: string | undefined;
  risk: CommercialRisk;
}

function CommercialRiskSection({ referenceNo, risk }: CommercialRiskSectionProps) {
  const { t } = useAppTranslation();
  // No reference means the member's present summary, not that of a stored report.
  const isOfToday = !referenceNo;
  // Hooks must run in the same order at each render, so both reports are read here and one is
  // picked below. `useSelfReport` gets undefined when a reference is given.
  const selfReport = useSelfReport(isOfToday ? risk.ownReport : undefined);
  const reportOnScreen = useReport(referenceNo, { cached: true });
  // May still be undefined, as nothing here waits for the report: the limits appear at once, and
  // the tiles are built again when it arrives.
  const report = (isOfToday ? selfReport : reportOnScreen).value;

  return (
    <CommercialLimits
      summary={risk.summary}
      showsGroup
      isFromDashboard={isOfToday}
      referenceNo={referenceNo}
      tiles={FinancialCompassDetailControls(risk, report, () => openNonPerformingLoans(report?.nonPerformingCommLoans))}
      headingNames={['commercialRiskTitle', 'transferredDebtsTitle']}
    >
      <TransferredDebtsWarningCard text={t('financialcompass.vysdebtviewpdf.explanation')} request={risk.pdfRequest} />
    </CommercialLimits>
  );
}

/** Drawn from the report alone. */
function CommercialLimitSectionForOther({ referenceNo }: { referenceNo: string }) {
  // The report's own state is handled here, since the parent's checks concerned the limits read. A
  // report without a value offers a retry, and only one that arrived without a summary counts as
  // having no limits. Swapping those two checks would pass off a failed read as an empty one.
  const report = useReport(referenceNo, { cached: true });
  if (report.kind === 'loading') return null;
  if (!report.value) return <ErrorStateCommercialLimit onRetry={report.reload} />;

  const { riskReportBean, nonPerformingCommLoans } = report.value;
  const summary = riskReportBean?.commercialLimitRiskSummaryBean;
  if (!summary) return <EmptyStateCommercialLimit />;
  // The group card appears only if the group has a debt, whereas the member's own section always
  // shows it.
  return (
    <CommercialLimits
      summary={summary}
      showsGroup={Boolean(summary.totalGroupD)}
      referenceNo={referenceNo}
      tiles={RiskReportDetailControls(riskReportBean, nonPerformingCommLoans, () =>
        openNonPerformingLoans(nonPerformingCommLoans),
      )}
      headingNames={['commercialfinancialControlTitle', 'vystitle']}
    >
      <ShowPDFArea text={TRANSFERRED_DEBTS_OF_OTHER} referenceNo={referenceNo} />
    </CommercialLimits>
  );
}

interface CommercialLimitsProps {
  summary: CommercialLimitRiskSummary;
  showsGroup: boolean;
  isFromDashboard?: boolean;
  referenceNo: string | undefined;
  tiles: FinancialControlTile[];
  /**
   * Names for the headings' identifiers, not their visible titles. The order counts: the first
   * goes to the control heading, the second to the one above `children`.
   */
  headingNames: [control: string, transferredDebts: string];
  /** The way to the report's PDF. */
  children: ReactNode;
}

function CommercialLimits({
  summary,
  showsGroup,
  isFromDashboard,
  referenceNo,
  tiles,
  headingNames,
  children,
}: CommercialLimitsProps) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // An empty list means that the summary has no figures to draw; `NoCommercialCredit` then stands
  // in for the card, while the group, tiles and PDF area below are still drawn.
  const cards = FINANCIAL_CARDS(summary, t);
  // Handed to both limit cards, so that they agree on where the figures come from.
  const source = { isFromDashboard, referenceNo };

  return (
    <>
      {cards.length > 0 ? (
        <FinancialInfoCard title="Kurum/Limit Borç Oranı" cards={cards} {...source} />
      ) : (
        <NoCommercialCredit />
      )}
      {showsGroup && (
        <GroupLimitInfoCard
          title="Grup Limit / Borç Oranı"
          desc="Finansal Pusula"
          bgVariant="navyGradient_2"
          accesibilityLabel="credit_card_limits"
          totalLimit={summary.totalGroupL}
          totalDebt={summary.totalGroupD}
          progressValue={summary.totalGroupRatio}
          {...source}
        />
      )}
      <View style={styles.heading}>
        <SectionHeader title="Finansal Kontrol" titleIds={ElementIDs.text(screen, headingNames[0])} />
      </View>
      <FinancialControlCard data={tiles} />
      <View style={styles.heading}>
        <SectionHeader title={t('financialcompass.vysdebts')} titleIds={ElementIDs.text(screen, headingNames[1])} />
      </View>
      {children}
    </>
  );
}

/**
 * Used both for a member without debt and for a report without a summary.
 */
function EmptyStateCommercialLimit() {
  const { t } = useAppTranslation();
  const ids = ElementIDs.text(useScreenPart(), 'EmptyCaseText');
  return (
    <EmptyState icon="chartFail" text={t('financialcompass.nocommerciallimitandrisksummary.explanation')} ids={ids} />
  );
}

/**
 * `onRetry` is the reload of whichever read failed: the limits for the member, the report for
 * somebody else.
 */
function ErrorStateCommercialLimit({ onRetry }: { onRetry: () => void }) {
  const { t } = useAppTranslation();
  const screen = useScreenPart();

  return (
    <EmptyState
      icon="warning"
      text="Ticari limit ve risk özeti oluşturulurken hata alındı. Lütfen daha sonra tekrar deneyiniz."
      ids={ElementIDs.text(screen, 'ErrorCaseText')}
    >
      <Button
        variant="outline"
        size="md"
        title={t('page.notloaded.retry')}
        onPress={onRetry}
        {...ElementIDs.button(screen, 'readRetry')}
      />
    </EmptyState>
  );
}
