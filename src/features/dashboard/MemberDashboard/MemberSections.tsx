/*
 * Lays out the signed-in member's sections of the dashboard from one controller passed in as a
 * prop. The compass, campaigns and last failed login are common to both kinds of member, while a
 * company also gets the cheque summary and a person the last transactions. The credit note's
 * loading state drives the first-load wrapper, and the choice of a packages section is left to a
 * second component, which weighs the controller's read against a flag in the store.
 */
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { canRetry } from '@/components/screenHooks/useRead';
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
import { CompassSectionPlaceholder } from './CompassSectionPlaceholder';
import { LastFailedLogin } from './LastFailedLogin';

interface MemberSectionsProps {
  dashboard: DashboardController;
  isCommercial: boolean;
}

/** What the sheet holds for a member, from its top. */
export function MemberSections({ dashboard, isCommercial }: MemberSectionsProps) {
  const { limits, compass, chequeSummary, movements } = dashboard;
  const { spacing } = useResponsive();

  return (
    <AfterFirstLoad
      givesWay={dashboard.creditNote.kind === 'loading'}
      placeholder={<CompassSectionPlaceholder isCommercial={isCommercial} />}
      style={{ gap: spacing(SECTION_GAP) }}
    >
      <ErrorBoundary name="The dashboard's compass">
        <CompassSection limits={limits} compass={compass} isCommercial={isCommercial} />
      </ErrorBoundary>
      {isCommercial && <CashCheckSummaryCard read={chequeSummary} />}
      <PackagesSection dashboard={dashboard} isCommercial={isCommercial} />
      {!isCommercial && <LastTransactionSection read={movements} />}
      <CampaignCardsSection />
      <LastFailedLogin />
    </AfterFirstLoad>
  );
}

/** The member's packages, or those for sale. */
function PackagesSection({ dashboard, isCommercial }: MemberSectionsProps) {
  const { packages, hasCommercialPackageEmpty } = dashboard;
  // Three states: true, false, or undefined, which is taken below as not known yet.
  const ownsPackages = useAppSelector(state => state.ownedPackages.isPackagesExist);

  // Tested before the read's own state, so a person known to own packages keeps them even when
  // that read could be retried. A company never takes this branch.
  if (ownsPackages && !isCommercial) return <Packages isVisiblePackagesFooter={false} />;
  // Stands ahead of the split between person and company, so that both get the retry view.
  if (canRetry(packages)) return <UnreadPackages read={packages} />;
  // The strip that every visitor sees says nothing about a person, and may stand until their own packages have come.
  if (!isCommercial) return <NonLoginDashboardPackages />;
  // Holds for a company only while both sources are silent: loading with undefined draws nothing,
  // but loading with false already draws the packages.
  const isUnknown = packages.kind === 'loading' && ownsPackages === undefined;
  return isUnknown ? null : <DashboardPackages hasCommercialPackageEmpty={hasCommercialPackageEmpty} />;
}
