/*
 * Looks up the party of a submission: identityQueryOf builds the request, success hands the
 * submission on with the masked name, and a refusal puts its words in the store.
 */
import { Keyboard } from 'react-native';

import { useLookup } from '@/components/screenHooks/useLookup';
import { setError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

import { failureWords } from '../failureWords';
import { isGranted } from '../isGranted';
import { permissionService } from '../permissionService';
import { identityQueryOf, type Submission } from './submission';

const NOT_RECOGNISED = 'Kullanıcı bilgileri sorgulanırken bir hata oluştu.';

/** Asks who the named party is. */
export function useTcknVknQuery(onRecognised: (submission: Submission) => void) {
  const dispatch = useAppDispatch();
  const query = useLookup(permissionService.endpoints.tcknVknQuery, isGranted);

  const queryUser = (submission: Submission) =>
    query.send(identityQueryOf(submission), {
      onSuccess(reply) {
        Keyboard.dismiss();
        // A copy goes on, with the form values as they were sent. creationOf later uses maskedName
        // as the name in the creation request.
        onRecognised({ ...submission, maskedName: reply.maskedNameSurname });
      },
      // A failure without a reply sets no error here. With a reply that yields no words, the fixed
      // sentence is used.
      onFailure: ({ reply }) => reply && dispatch(setError(failureWords({ reply }) || NOT_RECOGNISED)),
    });

  return { queryUser, isQuerying: query.isSending };
}
