/*
 * Shows the sheet of the queue's visible entry and ties it to the dashboard's focus. One sheet
 * control serves all four kinds, and finishing an entry lets the queue pick the next.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { showNextModal, type ModalKey } from '@/store/modalQueueSection';
import type { RootState } from '@/store/sections';

import { AgreementSheet } from './AgreementSheet';
import { minorUpdateReminder } from './minorUpdateReminder';
import { MinorUpdateSheet } from './MinorUpdateSheet';
import { SecurityQuestionSheet } from './SecurityQuestionSheet';
import { TrialSheet } from './TrialSheet';
import type { DashboardGuards } from './useDashboardGuards';

/**
 * A guest gets no sheet, even if an entry is marked visible.
 */
const selectVisibleEntry = (state: RootState) =>
  state.auth.isAuthenticated ? state.modalQueue.modals.find(entry => entry.visible) : undefined;

/** Draws the one sheet whose turn it is, and has it open while the dashboard is in front. */
export function StartUpSheets({ guards }: { guards: DashboardGuards }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const entry = useAppSelector(selectVisibleEntry);
  const sheet = useSheet();
  const visibleKey = entry?.key;

  // While an update reminder is stored, the trial notice is held back, because the update's entry
  // may be queued later than the trial's. When that entry takes its turn, `visibleKey` changes and
  // the effect opens the sheet; closing it removes the reminder, so the trial notice opens next.
  useEffect(() => {
    const waitsForReminder = visibleKey === 'trial' && minorUpdateReminder.isStored();
    if (!isFocused) sheet.close();
    else if (!waitsForReminder) sheet.open();
  }, [isFocused, visibleKey, sheet]);

  const finish = (key: ModalKey) => dispatch(showNextModal(key));

  switch (entry?.key) {
    case 'agreement':
      return <AgreementSheet sheet={sheet} onApprove={guards.approveAgreement} />;
    case 'securityQuestion':
      return <SecurityQuestionSheet sheet={sheet} />;
    case 'minorUpdate':
      return <MinorUpdateSheet sheet={sheet} onDone={() => finish('minorUpdate')} />;
    case 'trial':
      return <TrialSheet sheet={sheet} trialStatus={entry.meta?.trialStatus} onDone={() => finish('trial')} />;
    default:
      return null;
  }
}
