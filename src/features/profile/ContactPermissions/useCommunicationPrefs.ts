/*
 * Joins the member's stored consents for three contact channels with choices not yet sent, and
 * gives the page one merged object to draw and to save. The base is the set that a save last
 * accepted, or else what the read gave; the choices lie on top, and `prefs` stays undefined until
 * there is a base. A save sends the whole merged object, and its success makes that object the new
 * base, which ends the unsaved state without emptying the choices.
 */
import { useEffect, useState } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { useRead } from '@/components/screenHooks/useRead';
import { useWrite } from '@/components/screenHooks/useWrite';
import { showToast } from '@/components/Toast/showToast';
import { t } from '@/services/translations/i18n';

import { profileService, readCommunicationPrefs } from '../profileService';
import type { CommunicationPrefs } from '../profileTypes';

export const CHANNELS = [
  { name: 'sms', label: 'settings.communicationpermissions.explanation.2' },
  { name: 'ePosta', label: 'settings.communicationpermissions.explanation.3' },
  { name: 'telefon', label: 'settings.communicationpermissions.explanation.4' },
] as const;

export function useCommunicationPrefs() {
  const read = useRead(profileService.endpoints.communicationPrefs, undefined, readCommunicationPrefs);
  const write = useWrite(profileService.endpoints.setCommunicationPrefs);
  const leaveSheet = useSheet();
  const [lastSaved, setLastSaved] = useState<CommunicationPrefs>();
  const [choices, setChoices] = useState<Partial<CommunicationPrefs>>({});
  // The accepted save goes before the read, whose value can date from before it.
  const saved = lastSaved ?? read.value;
  const prefs = saved && { ...saved, ...choices };
  // Compares values, not presses: with `sms` saved as true, choosing false is a change and
  // choosing true again is none. Before the first read both sides are undefined, so leaving is
  // free.
  const isChanged = CHANNELS.some(({ name }) => prefs?.[name] !== saved?.[name]);

  // Who leaves a save that takes long does not leave unsaved.
  useBackRule({ onBack: isChanged && !write.isSending ? () => leaveSheet.open() : undefined });

  const refusal = read.kind === 'refused' ? read.message : undefined;
  useEffect(() => {
    if (refusal) showToast({ type: 'error', text1: refusal });
  }, [refusal]);

  function save() {
    // Sent unread, the consents would be withdrawn in the member's name.
    if (!prefs) return read.reload();
    // Holds the set as it was sent. A choice made while the save runs differs from it and still
    // counts as unsaved afterwards.
    const keep = () => setLastSaved(prefs);
    return write.send(prefs, {
      onSuccess() {
        keep();
        showToast({ type: 'success', text1: t('common.transactioncomplated.title') });
      },
      // A link may have covered the page, which would call its choices unsaved on the way back.
      onSuccessAfterLeaving: keep,
      onFailure: ({ message }) => showToast({ type: 'error', text1: message }),
    });
  }

  const choose = (name: keyof CommunicationPrefs, isAllowed: boolean) => setChoices({ ...choices, [name]: isAllowed });

  return { read, prefs, leaveSheet, choose, save };
}
