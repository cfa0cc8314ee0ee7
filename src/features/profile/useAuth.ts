/*
 * Gives a component the login state, the kind of member and a way to log out. Both flags are store
 * subscriptions, so a change in either renders the component again.
 */
import { logOut } from '@/services/session/sessionService';
import { selectIsCommercial } from '@/store/authSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export function useAuth() {
  const dispatch = useAppDispatch();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const isMemberTypeCommercial = useAppSelector(selectIsCommercial);

  return { isAuthenticated, isMemberTypeCommercial, logOut: () => dispatch(logOut()) };
}
