import { useIsFocused } from '@react-navigation/native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { useAppSelector } from '@/store/hooks';

/** The login screen stays drawn under the puzzle and the SMS step, whose errors are not its own. */
export function LoginError() {
  const message = useAppSelector(state => state.error.message);
  const isFocused = useIsFocused();
  return <AlertMessage visible={isFocused && Boolean(message)} text={message ?? ''} />;
}
