/*
 * Checks with fake timers that a push token that never comes is given up as `null`.
 */
import { push } from '@/platform/push/push';

import { pushService } from './pushService';

it('gives up on a token after ten seconds', async () => {
  jest.useFakeTimers();
  jest.spyOn(push, 'getToken').mockReturnValue(new Promise(() => {}));
  const onToken = jest.fn();
  void pushService.getFCMToken().then(onToken);

  // One millisecond short of the limit, nothing is settled yet.
  await jest.advanceTimersByTimeAsync(9999);
  expect(onToken).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(onToken).toHaveBeenCalledWith(null);
});
