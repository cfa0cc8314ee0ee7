import { logOut } from '@/services/session/sessionService';
import { LoginType } from '@/store/authSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export function useAuth() {
  const dispatch = useAppDispatch();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const isMemberTypeCommercial = useAppSelector(state => state.auth.memberType === LoginType.Commercial);

  return { isAuthenticated, isMemberTypeCommercial, logOut: () => dispatch(logOut()) };
}
