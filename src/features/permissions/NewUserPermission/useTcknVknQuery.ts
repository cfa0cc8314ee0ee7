import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';

import { useLookup } from '@/components/screenHooks/useLookup';
import { clearError, setError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

import { failureWords } from '../failureWords';
import { isGranted } from '../isGranted';
import { permissionService } from '../permissionService';
import { identityQueryOf, type Submission } from './submission';

const NOT_RECOGNISED = 'Kullanıcı bilgileri sorgulanırken bir hata oluştu.';

/** Asks who the named party is. A reply to a form whose tab has been left says and opens nothing. */
export function useTcknVknQuery(onRecognised: (submission: Submission) => void) {
  const dispatch = useAppDispatch();
  const query = useLookup(permissionService.endpoints.tcknVknQuery, isGranted);
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const queryUser = (submission: Submission) =>
    query.send(identityQueryOf(submission), {
      onSuccess(reply) {
        if (!isShown.current) return;
        Keyboard.dismiss();
        onRecognised({ ...submission, maskedName: reply.maskedNameSurname });
      },
      onFailure({ reply }) {
        if (!isShown.current) dispatch(clearError());
        else if (reply) dispatch(setError(failureWords({ reply }) || NOT_RECOGNISED));
      },
    });

  return { queryUser, isQuerying: query.isSending };
}
