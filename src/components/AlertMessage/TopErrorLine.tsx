import { useIsFocused } from '@react-navigation/native';
import { use, useEffect } from 'react';

import { useAppSelector } from '@/store/hooks';

import { ScrollToTopContext } from '../ScreenWrapper/ScreenWrapperContext';
import { AlertMessage } from './AlertMessage';

/**
 * `ErrorLine` above a long form, in a column that has its own gaps. The page scrolls up to it, since the button that
 * failed stands at the foot.
 */
export function TopErrorLine() {
  const scrollToTop = use(ScrollToTopContext);
  const message = useAppSelector(state => state.error.message);
  const isShown = useIsFocused() && Boolean(message);

  useEffect(() => {
    if (isShown) scrollToTop();
  }, [isShown, scrollToTop]);

  return <AlertMessage visible={isShown} text={message} containerStyle={{ marginTop: 0, marginBottom: 0 }} />;
}
