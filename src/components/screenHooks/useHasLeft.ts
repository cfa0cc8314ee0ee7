import { useNavigation, useRoute } from '@react-navigation/native';

import { clearError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

/**
 * The system's Back works while a request runs. Asked after the reply, the returned function tells whether the member
 * has closed this page meanwhile; it then takes the reply's message off the page that they went back to.
 */
export function useHasLeft() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const dispatch = useAppDispatch();

  return () => {
    if (navigation.getState()?.routes.some(route => route.key === key)) return false;
    dispatch(clearError());
    return true;
  };
}
