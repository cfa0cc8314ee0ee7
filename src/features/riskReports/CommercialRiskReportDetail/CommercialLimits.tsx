/*
 * Renders the limits of a commercial risk report: first a group card if the summary carries a
 * group debt, then the company's own figures or, when there are none, a notice in their place. The
 * summary feeds both parts. Each card also receives the page's reference number, so that what it
 * opens concerns the same report.
 */
import { FINANCIAL_CARDS } from '@/features/reports/commercial/financialCards';
import { FinancialInfoCard } from '@/features/reports/commercial/FinancialInfoCard';
import { GroupLimitInfoCard } from '@/features/reports/commercial/GroupLimitInfoCard';
import { NoCommercialCredit } from '@/features/reports/commercial/NoCommercialCredit';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

const COMPASS = 'Finansal Pusula';

interface CommercialLimitsProps {
  report: ReportDetail;
  /** The page's own: without one, the limits page would show the member's. */
  referenceNo: string | undefined;
}

/** The limits of the company's group, if it has one, and its own. */
export function CommercialLimits({ report, referenceNo }: CommercialLimitsProps) {
  const { t } = useAppTranslation();
  // Either step may be absent, which leaves the summary undefined; the page then shows the
  // no-credit notice and no group card.
  const summary = report.riskReportBean?.commercialLimitRiskSummaryBean;
  const cards = FINANCIAL_CARDS(summary, t);
  // An empty totalGroupD counts as no group, so '' gives the plain title. With a group, the second
  // card takes a title that sets it apart from the first.
  const heading = summary?.totalGroupD ? { title: 'Kurum/Limit Borç Oranı', desc: COMPASS } : { title: COMPASS };

  return (
    <>
      {summary?.totalGroupD ? (
        <GroupLimitInfoCard
          title="Grup Limit / Borç Oranı"
          desc={COMPASS}
          totalDebt={summary.totalGroupD}
          totalLimit={summary.totalGroupL}
          progressValue={summary.totalGroupRatio}
          bgVariant="navyGradient_2"
          accesibilityLabel="credit_card_limits"
          referenceNo={referenceNo}
        />
      ) : null}
      {cards.length > 0 ? (
        <FinancialInfoCard {...heading} referenceNo={referenceNo} cards={cards} />
      ) : (
        <NoCommercialCredit />
      )}
    </>
  );
}
