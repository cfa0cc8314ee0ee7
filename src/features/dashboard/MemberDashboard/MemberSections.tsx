import { CampaignCardsSection } from '@/features/campaigns/CampaignCardsSection/CampaignCardsSection';
import { DashboardPackages } from '@/features/packages/DashboardPackages/DashboardPackages';
import { NonLoginDashboardPackages } from '@/features/packages/NonLoginDashboardPackages/NonLoginDashboardPackages';
import { Packages } from '@/features/packages/Packages/Packages';
import { useAppSelector } from '@/store/hooks';

import { LastTransactionSection } from '../parts/LastTransactionSection/LastTransactionSection';
import type { DashboardController } from '../useDashboard';
import { LastFailedLogin } from './LastFailedLogin';

interface MemberSectionsProps {
  dashboard: DashboardController;
  isCommercial: boolean;
}

/** What the sheet holds for a member, from its top. */
export function MemberSections({ dashboard, isCommercial }: MemberSectionsProps) {
  const ownsPackages = useAppSelector(state => state.operation.isPackagesExist);

  return (
    <>
      {isCommercial ? (
        <DashboardPackages hasCommercialPackageEmpty={dashboard.hasCommercialPackageEmpty} />
      ) : (
        <>{ownsPackages ? <Packages isVisiblePackagesFooter={false} /> : <NonLoginDashboardPackages />}</>
      )}
      {!isCommercial && <LastTransactionSection items={dashboard.lastTwoTransactionData ?? []} />}
      <CampaignCardsSection />
      <LastFailedLogin />
    </>
  );
}
