import { showAlert } from '@/platform/alert/alert';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { outcomeOfWrite, type Verdict } from '@/services/api/writeOutcome';
import { networkService } from '@/services/networkService';
import { t } from '@/services/translations/i18n';
import { clearError, setError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';

import type { ResultButton } from '../Outcome/ResultButton';
import { showToast } from '../Toast/showToast';
import { explain, sendMutation, verdictOf, type Mutation, type RequestFailure, type SuccessTest } from './mutation';
import { useBackHold } from './useBackHold';
import { useHasLeft } from './useHasLeft';
import { useOneAtATime } from './useOneAtATime';

interface WriteFailure<Reply> extends RequestFailure<Reply> {
  /** Nobody has said no, and the message says so. Only where `seenAt` is absent. */
  isUnknown: boolean;
}

/** What follows a write. The next one waits until the step has settled. */
interface WriteSteps<Reply> {
  onSuccess: (reply: Reply) => unknown;
  onFailure?: (failure: WriteFailure<Reply>) => unknown;
  /** These two follow when the page is no longer shown: they keep the store true, and must open nothing. */
  onSuccessAfterLeaving?: (reply: Reply) => unknown;
  onFailureAfterLeaving?: (failure: WriteFailure<Reply>) => unknown;
  /** Without a connection nothing is sent, and an alert says so. Only for a page that cannot stay as it is. */
  onNotSent?: () => unknown;
}

interface WriteOptions {
  /**
   * Where members see for themselves what became of a write whose ending is unknown; each place where it may show. An
   * alert leads there, and nothing else does: they would send it twice. Without it the page stays, which suits only what
   * may be sent again.
   */
  seenAt?: ResultButton | ResultButton[];
  /** `onSuccess` opens the result wherever the member is by then. */
  outlivesPage?: boolean;
}

/**
 * A press that changes something on the server. One runs at a time, and Back waits for it. It ends done, refused or
 * unknown; whoever has left the page meanwhile is told so in a few words. `success` may also call a reply `unclear`.
 */
export function useWrite<Request, Reply extends ApiResponseEnvelope>(
  mutation: Mutation<Request, Reply>,
  success: SuccessTest<Reply, Verdict> = 'hataKodu',
  { seenAt, outlivesPage = false }: WriteOptions = {},
) {
  const store = useAppStore();
  const hasLeft = useHasLeft();
  const { runAlone, isRunning } = useOneAtATime(useBackHold());

  async function write(request: Request, steps: WriteSteps<Reply>) {
    store.dispatch(clearError());
    if (!(await networkService.checkConnectivity())) {
      networkService.showNetworkErrorAlert();
      return steps.onNotSent?.();
    }

    const { data: reply, error } = await sendMutation(store, mutation, request);
    const outcome = outcomeOfWrite({ reply, error }, verdictOf(reply, success));
    if (reply && outcome === 'done') return finish(reply, steps);

    const isUnknown = outcome === 'unknown';
    if (isUnknown) store.dispatch(setError(t(seenAt ? 'write.unknown.message' : 'write.unknown.again')));
    const failure = explain(store, { reply, error });
    if (isUnknown && seenAt) return leadTo(seenAt, failure.message);
    if (!hasLeft()) return steps.onFailure?.({ ...failure, isUnknown });
    showToast({ type: 'error', text1: failure.message });
    return steps.onFailureAfterLeaving?.({ ...failure, isUnknown });
  }

  function finish(reply: Reply, { onSuccess, onSuccessAfterLeaving }: WriteSteps<Reply>) {
    if (outlivesPage || !hasLeft()) return onSuccess(reply);
    showToast({ text1: t('common.transactioncomplated.title') });
    return onSuccessAfterLeaving?.(reply);
  }

  function leadTo(places: ResultButton | ResultButton[], message: string) {
    store.dispatch(clearError());
    const session = store.getState().session.number;
    const buttons = [places].flat().map(({ label, onPress }) => ({
      text: label,
      // The alert outlasts a logout, and whoever closes it then may be somebody else.
      onPress: () => store.getState().session.number === session && onPress(),
    }));
    showAlert({ title: t('write.unknown.title'), message, buttons });
  }

  const send = (request: Request, steps: WriteSteps<Reply>) => runAlone(() => write(request, steps));
  return { send, isSending: isRunning };
}
