/*
 * Offers the packages that pay for one more risk report next to a report already on the page. The
 * report's productFeature and the page's kind pick the product ids, and the shared ReportPackages
 * does the rest.
 */
import type { ComponentProps } from 'react';

import { ReportPackages } from '@/features/packages/ReportPackages/ReportPackages';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface RiskReportPackagesProps extends Pick<ComponentProps<typeof ReportPackages>, 'kind' | 'cardIds' | 'ids'> {
  report: ReportDetail;
}

/** Which products pay for one more report, on a person's page and on a company's. */
const PAYING_PRODUCTS = {
  individual: { own: [1, 3, 9], other: [2, 4, 10] },
  commercial: { own: [3], other: [4] },
};

export function RiskReportPackages({ report, kind, ...ids }: RiskReportPackagesProps) {
  const { t, c } = useAppTranslation();

  // Only '1' selects `own`; every other productFeature falls to `other`, so a commercial report
  // with '2' offers product 4.
  return (
    <ReportPackages
      {...ids}
      kind={kind}
      productIds={PAYING_PRODUCTS[kind][report.productFeature === '1' ? 'own' : 'other']}
      title="Risk Raporu Paketleri"
      group={{
        groupKey: 'RISK_RAPOR',
        groupTitle: t('packages.riskreportgroup'),
        selectText: c('packages.riskreportgroup').desc ?? '',
        leadsWithPressed: kind === 'commercial',
      }}
    />
  );
}
