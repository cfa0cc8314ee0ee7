import { AlertMessage } from './AlertMessage';
import { useScrollUpToError } from './useScrollUpToError';

/** `ErrorLine` above a long form, in a column that has its own gaps. The page scrolls up to it. */
export function TopErrorLine() {
  const message = useScrollUpToError();
  return <AlertMessage visible={Boolean(message)} text={message} containerStyle={{ marginTop: 0, marginBottom: 0 }} />;
}
