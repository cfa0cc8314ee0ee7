import { useIsFocused } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { View } from 'react-native';

import { useAppSelector } from '@/store/hooks';

import { PageScrollContext } from '../KeyboardScrollView/pageScrollContext';
import { AlertMessage } from './AlertMessage';

interface ErrorLineProps {
  testID?: string;
  /** In the global error's place. */
  text?: string;
  /** Its column has gaps of its own. */
  isSpaced?: boolean;
}

/**
 * What went wrong, at the head of a form. The page scrolls up to it, since the button that failed stands at the foot. A
 * screen stays drawn under those it has opened, whose errors are not its own.
 */
export function ErrorLine({ text, isSpaced, ...ids }: ErrorLineProps) {
  const { toTop } = use(PageScrollContext);
  const globalError = useAppSelector(state => state.error.message);
  const isFocused = useIsFocused();
  const message = isFocused ? (text ?? globalError) : null;

  useEffect(() => {
    if (message) toTop();
  }, [message, toTop]);

  if (!message) return null;
  return (
    <View {...ids}>
      <AlertMessage visible text={message} containerStyle={isSpaced && { marginTop: 0, marginBottom: 0 }} />
    </View>
  );
}
