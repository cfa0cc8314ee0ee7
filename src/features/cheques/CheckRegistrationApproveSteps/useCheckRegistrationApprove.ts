import { useSheet } from '@/components/BottomSheet/useSheet';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { useWrite } from '@/components/screenHooks/useWrite';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { isCarriedOut, tellFailure } from '../chequeReplies';
import type { RegisteredCheck } from '../chequeTypes';
import { kkckService } from '../kkckService';
import { showOutcome } from '../resultPages';
import { saveRequestOf, updateRequestOf, type CheckEntry } from './checkRequests';

const { checkChangeControl, checkSave, checkUpdate } = kkckService.endpoints;

export function useCheckRegistrationApprove(entry: CheckEntry) {
  const { dispatch, getState } = useAppStore();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const changeControl = useWrite(checkChangeControl, isCarriedOut);
  const saving = useWrite(checkSave, isCarriedOut);
  const updating = useWrite(checkUpdate, isCarriedOut);
  const mismatchSheet = useSheet();
  const isSubmitting = changeControl.isSending || saving.isSending || updating.isSending;

  useBackRule({ isHeld: isSubmitting });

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
