/*
 * Keeps the chosen tab, the offered durations and the confirmation sheet, and creates the
 * exception that the sheet holds. The sheet's subject is a submission; confirm turns it into a
 * request through creationOf, then either opens the result screen or puts an error in the store.
 */
import { useState } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useRead } from '@/components/screenHooks/useRead';
import { useWrite } from '@/components/screenHooks/useWrite';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { clearError, setError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

import { failureWords } from '../failureWords';
import { isGranted } from '../isGranted';
import { HUB_BUTTON, returnToProfile } from '../leaveSharing';
import { PERMISSION_USER_TYPE, type GranteeKind } from '../permissionCodes';
import { permissionService } from '../permissionService';
import { readOfferedDurations } from '../requestReplies';
import { creationOf, getSuccessDescription, type Submission } from './submission';

const { getPermissionTimeList, createUserPermission } = permissionService.endpoints;

/**
 * Worded from the same submission that was sent, so the number and duration shown are those
 * requested. A permissionDuration of 12 for a person ends in "şahısa 12 aylık istisna tanımlandı."
 */
const showCreated = (submission: Submission) =>
  navigate(ScreenNames.ResultScreen, {
    status: 'success',
    message: 'İşleminiz Tamamlandı',
    description: getSuccessDescription(submission),
    mainButton: HUB_BUTTON,
    secondaryButton: { label: 'Profil', onPress: returnToProfile },
  });

/** What outlasts a change of tab. The form does not. */
export function useNewUserPermission() {
  const dispatch = useAppDispatch();
  const [activeTab, setActiveTab] = useState<GranteeKind>(PERMISSION_USER_TYPE.INDIVIDUAL);
  const durations = useRead(getPermissionTimeList, undefined, readOfferedDurations, { cached: true });
  const creation = useWrite(createUserPermission, isGranted, { seenAt: HUB_BUTTON });
  const confirmation = useSheet<Submission>();

  // The error sits in the store, not in the form, so it would stay on show beside the new tab's
  // form if it were not cleared here.
  function changeTab(kind: GranteeKind) {
    setActiveTab(kind);
    dispatch(clearError());
  }

  // The subject is held in a constant, so the success page describes what was sent even if the
  // sheet's subject changes meanwhile. Without a subject nothing is sent.
  function confirm() {
    const submission = confirmation.subject;
    if (!submission) return;
    void creation.send(creationOf(submission), {
      onSuccess: () => showCreated(submission),
      // The fixed sentence also replaces an empty string, because || is used and not ??.
      onFailure: failure =>
        dispatch(setError(failureWords(failure) || 'İstisna tanımı oluşturulurken bir hata oluştu.')),
    });
  }

  return { activeTab, changeTab, durations, confirmation, confirm, isCreating: creation.isSending };
}
