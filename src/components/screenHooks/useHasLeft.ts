import { useNavigation } from '@react-navigation/native';

import { clearError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

import { isPageShown } from './isPageShown';

/**
 * The system's Back works while a request runs, and a link may cover the page. Asked after the reply, the returned
 * function tells whether another page is shown meanwhile; it then takes the reply's message off that page.
 */
export function useHasLeft() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  return () => {
    if (isPageShown(navigation)) return false;
    dispatch(clearError());
    return true;
  };
}
