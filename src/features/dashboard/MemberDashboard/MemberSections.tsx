import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { useResponsive } from '@/components/theme/useResponsive';
import { CampaignCardsSection } from '@/features/campaigns/CampaignCardsSection/CampaignCardsSection';
import { DashboardPackages } from '@/features/packages/DashboardPackages/DashboardPackages';
import { NonLoginDashboardPackages } from '@/features/packages/NonLoginDashboardPackages/NonLoginDashboardPackages';
import { Packages } from '@/features/packages/Packages/Packages';
import { UnreadPackages } from '@/features/packages/parts/UnreadPackages';
import { useAppSelector } from '@/store/hooks';

import { SECTION_GAP } from '../DashboardFrame/dashboardFrameStyle';
import { AfterFirstLoad } from '../parts/AfterFirstLoad';
import { CashCheckSummaryCard } from '../parts/CashCheckSummaryCard/CashCheckSummaryCard';
import { LastTransactionSection } from '../parts/LastTransactionSection/LastTransactionSection';
import type { DashboardController } from '../useDashboard';
import { CompassSection } from './CompassSection';
import { LastFailedLogin } from './LastFailedLogin';
import { SectionsPlaceholder } from './SectionsPlaceholder';

interface MemberSectionsProps {
  dashboard: DashboardController;
  isCommercial: boolean;
}

/** What the sheet holds for a member, from its top. */
export function MemberSections({ dashboard, isCommercial }: MemberSectionsProps) {
  const { limits, packages, chequeSummary, movements } = dashboard;
  const { spacing } = useResponsive();
  const ownsPackages = useAppSelector(state => state.ownedPackages.isPackagesExist);
  const unreadPackages = packages.kind === 'failed' ? <UnreadPackages read={packages} /> : undefined;

  return (
    <AfterFirstLoad
      givesWay={dashboard.creditNote.kind === 'loading'}
      placeholder={<SectionsPlaceholder />}
      style={{ gap: spacing(SECTION_GAP) }}
    >
      {/* A person's debts come from the compass section, which holds the server's replies as they came. */}
      <ErrorBoundary name="The dashboard's compass">
        <CompassSection limits={limits} isCommercial={isCommercial} />
      </ErrorBoundary>
      {isCommercial ? (
        <>
          <CashCheckSummaryCard read={chequeSummary} />
          {unreadPackages ?? <DashboardPackages hasCommercialPackageEmpty={dashboard.hasCommercialPackageEmpty} />}
        </>
      ) : (
        <>
          {ownsPackages ? (
            <Packages isVisiblePackagesFooter={false} />
          ) : (
            (unreadPackages ?? <NonLoginDashboardPackages />)
          )}
          <LastTransactionSection read={movements} />
        </>
      )}
      <CampaignCardsSection />
      <LastFailedLogin />
    </AfterFirstLoad>
  );
}
