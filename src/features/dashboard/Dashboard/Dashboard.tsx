import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { ForceUpdateModal } from '@/features/forceUpdate/ForceUpdateModal/ForceUpdateModal';
import { useAppSelector } from '@/store/hooks';

import { GuestDashboard } from './GuestDashboard';
import { MemberDashboardLoader } from './MemberDashboardLoader';

export function Dashboard() {
  return (
    <>
      {useShowsMember() ? <MemberDashboardLoader /> : <GuestDashboard />}
      <ForceUpdateModal />
    </>
  );
}

/**
 * A guest's dashboard lies below the login screens until the login replaces it with a new one. Turning into the
 * member's down there would send every request twice, the first time before the member's kind is known.
 */
function useShowsMember() {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const isFocused = useIsFocused();
  const [showsMember, setShowsMember] = useState(isAuthenticated);
  if (showsMember !== isAuthenticated && (isFocused || showsMember)) setShowsMember(isAuthenticated);
  return showsMember;
}
