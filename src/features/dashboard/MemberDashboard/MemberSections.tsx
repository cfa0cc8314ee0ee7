import { useResponsive } from '@/components/theme/useResponsive';
import { CampaignCardsSection } from '@/features/campaigns/CampaignCardsSection/CampaignCardsSection';
import { FinancialCompassSlider } from '@/features/financialCompass/parts/FinancialCompassSlider/FinancialCompassSlider';
import { useFinancialCompassSlider } from '@/features/financialCompass/parts/FinancialCompassSlider/useFinancialCompassSlider';
import { DashboardPackages } from '@/features/packages/DashboardPackages/DashboardPackages';
import { NonLoginDashboardPackages } from '@/features/packages/NonLoginDashboardPackages/NonLoginDashboardPackages';
import { Packages } from '@/features/packages/Packages/Packages';
import { ScreenNames } from '@/navigation/screenNames';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { useAppSelector } from '@/store/hooks';

import { FINANCIAL_COMPASS_CARD } from '../constants/financialCompassCard';
import { SECTION_GAP } from '../DashboardFrame/dashboardFrameStyle';
import { AfterFirstLoad } from '../parts/AfterFirstLoad';
import { CashCheckSummaryCard } from '../parts/CashCheckSummaryCard/CashCheckSummaryCard';
import { FinancialCompassCard } from '../parts/FinancialCompassCard/FinancialCompassCard';
import { LastTransactionSection } from '../parts/LastTransactionSection/LastTransactionSection';
import type { DashboardController } from '../useDashboard';
import { LastFailedLogin } from './LastFailedLogin';
import { SectionsPlaceholder } from './SectionsPlaceholder';

interface MemberSectionsProps {
  dashboard: DashboardController;
  isCommercial: boolean;
}

const DENIED = ERROR_CODES.UNAUTHORIZED_USER_STATUS;

/** What the sheet holds for a member, from its top. */
export function MemberSections({ dashboard, isCommercial }: MemberSectionsProps) {
  const { commercialLimit, isCommercialLimitStatus, cashCheckSummaryData, cashCheckSummaryLimitError } = dashboard;
  const { spacing } = useResponsive();
  const ownsPackages = useAppSelector(state => state.ownedPackages.isPackagesExist);
  const { FINANCIAL_COMPASS_SLIDER, isFinancialCompassPresent } = useFinancialCompassSlider({
    commercialLimitProp: commercialLimit,
    screenVariant: ScreenNames.Dashboard,
    showCommercialLimit: !isCommercial && Boolean(commercialLimit?.toplamLimit),
  });

  const slider = (
    <FinancialCompassSlider
      {...FINANCIAL_COMPASS_SLIDER}
      screenVariant={ScreenNames.Dashboard}
      isCommercialDashboard={isCommercial}
      hideInfoIcon
    />
  );

  return (
    <AfterFirstLoad placeholder={<SectionsPlaceholder />} style={{ gap: spacing(SECTION_GAP) }}>
      {isCommercial ? (
        <>
          {isCommercialLimitStatus !== DENIED && commercialLimit?.toplamNakdiLimit ? slider : null}
          {cashCheckSummaryLimitError !== DENIED && <CashCheckSummaryCard checkReportData={cashCheckSummaryData} />}
          <DashboardPackages hasCommercialPackageEmpty={dashboard.hasCommercialPackageEmpty} />
        </>
      ) : (
        <>
          {isFinancialCompassPresent ? slider : <FinancialCompassCard {...FINANCIAL_COMPASS_CARD} />}
          {ownsPackages ? <Packages isVisiblePackagesFooter={false} /> : <NonLoginDashboardPackages />}
          <LastTransactionSection items={dashboard.lastTwoTransactionData ?? []} />
        </>
      )}
      <CampaignCardsSection />
      <LastFailedLogin />
    </AfterFirstLoad>
  );
}
