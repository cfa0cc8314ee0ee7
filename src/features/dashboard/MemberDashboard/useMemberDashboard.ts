import { SKIP } from '@/components/screenHooks/useRead';
import { useFinancialCompass } from '@/features/financialCompass/useFinancialCompass';
import { useProfilePhoto } from '@/features/profile/useProfilePhoto';
import { LoginType } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { useDashboardGuards } from '../guards/useDashboardGuards';
import { useRedirectAfterLogin } from '../guards/useRedirectAfterLogin';
import { useDashboard } from '../useDashboard';

/** Decides when the dashboard's data is fetched: debts at every return to the screen, all else once. */
export function useMemberDashboard() {
  const memberType = useAppSelector(state => state.auth.memberType);
  const isCommercial = memberType === LoginType.Commercial;
  const dashboard = useDashboard();
  const guards = useDashboardGuards();
  useFinancialCompass(isCommercial ? SKIP : null, { on: 'focus' });
  useProfilePhoto();
  useRedirectAfterLogin();

  return { dashboard, guards, isCommercial };
}
