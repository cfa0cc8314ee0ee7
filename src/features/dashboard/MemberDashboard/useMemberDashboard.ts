/*
 * Gathers the dashboard's reads, its guards and the kind of member into one object for the screen.
 */
import { useProfilePhoto } from '@/features/profile/useProfilePhoto';
import { LoginType } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { useDashboardGuards } from '../guards/useDashboardGuards';
import { useRedirectAfterLogin } from '../guards/useRedirectAfterLogin';
import { useDashboard } from '../useDashboard';

export function useMemberDashboard() {
  const memberType = useAppSelector(state => state.auth.memberType);
  const isCommercial = memberType === LoginType.Commercial;
  const dashboard = useDashboard();
  const guards = useDashboardGuards();
  // This hook and the next are called for their effects alone, so nothing of theirs is returned.
  useProfilePhoto();
  useRedirectAfterLogin();

  return { dashboard, guards, isCommercial };
}
