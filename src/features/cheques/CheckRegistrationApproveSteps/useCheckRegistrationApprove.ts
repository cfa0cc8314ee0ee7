import { useSheet } from '@/components/BottomSheet/useSheet';
import { useLookup } from '@/components/screenHooks/useLookup';
import { useWrite } from '@/components/screenHooks/useWrite';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { isCarriedOut, tellFailure } from '../chequeReplies';
import type { RegisteredCheck } from '../chequeTypes';
import { kkckService } from '../kkckService';
import { registrationSeenAt, showOutcome } from '../resultPages';
import { saveRequestOf, updateRequestOf, type CheckEntry } from './checkRequests';

const { checkChangeControl, checkSave, checkUpdate } = kkckService.endpoints;

export function useCheckRegistrationApprove(entry: CheckEntry) {
  const { dispatch, getState } = useAppStore();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const changeControl = useLookup(checkChangeControl, isCarriedOut);
  const seenAt = registrationSeenAt(isAuthenticated);
  const saving = useWrite(checkSave, isCarriedOut, { seenAt });
  const updating = useWrite(checkUpdate, isCarriedOut, { seenAt });
  const mismatchSheet = useSheet();
  const isSubmitting = changeControl.isSending || saving.isSending || updating.isSending;

  const save = () =>
    saving.send(saveRequestOf(entry, getState()), {
      onSuccess: () => showOutcome('saved', isAuthenticated),
      onFailure: failure => dispatch(tellFailure(failure)),
    });

  const register = () =>
    changeControl.send(saveRequestOf(entry, getState()), {
      onSuccess: ({ changed }) => (changed ? mismatchSheet.open() : save()),
    });

  const update = (registered: RegisteredCheck) =>
    updating.send(updateRequestOf(entry, registered, getState()), {
      onSuccess: () => showOutcome('updated', isAuthenticated),
      onFailure: failure => dispatch(tellFailure(failure)),
    });

  return { register, save, update, mismatchSheet, isSubmitting };
}
