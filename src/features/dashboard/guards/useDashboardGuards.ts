/*
 * Decides on the dashboard's first display which sheets are due and queues them. The agreement,
 * security question and update wait for the user info reply, while the trial notice comes with the
 * dashboard's components, so either side may queue first. It also returns the approval of the
 * agreement and the way to the member's latest report.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useLookup } from '@/components/screenHooks/useLookup';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { useWrite } from '@/components/screenHooks/useWrite';
import { authService, useUserInfoMutation } from '@/features/auth/authService';
import { alertFailure } from '@/features/auth/mfa/alertFailure';
import { isAccepted } from '@/services/api/envelope';
import { useAppSelector, useAppStore } from '@/store/hooks';
import {
  setAgreementModal,
  setMinorUpdateModal,
  setSecurityQuestionModal,
  setTrialModal,
  showNextModal,
  type ModalKey,
} from '@/store/modalQueueSection';

import { dashboardService } from '../dashboardService';
import type { DashboardComponentsResponse } from '../dashboardTypes';
import { minorUpdateReminder } from './minorUpdateReminder';
import { openFirstTarget } from './personalizedTargets';

export type DashboardGuards = ReturnType<typeof useDashboardGuards>;

/** The checks of a dashboard's first display: they queue the sheets that are due, which `StartUpSheets` shows. */
export function useDashboardGuards() {
  const store = useAppStore();
  const { dispatch } = store;
  // The initializer runs once, so this stays the queue as it was at the first render, whatever is
  // dispatched later.
  const [firstQueue] = useState(() => store.getState().modalQueue.modals);
  const [getUserInfo] = useUserInfoMutation();
  const approval = useWrite(authService.endpoints.approveAgreement);
  const detail = useLookup(dashboardService.endpoints.fetchDashboardComponents, isAccepted);
  const isKindKnown = useAppSelector(state => state.auth.memberType !== undefined);

  // An entry already set to true or false before this display is left alone, so a sheet that was
  // dealt with does not come back when the dashboard mounts again.
  const wasUndecided = (key: ModalKey) => firstQueue.some(entry => entry.key === key && entry.shouldShow === undefined);

  const runStartUpChecks = useEffectEvent(async () => {
    const { isAuthenticated, loginResponse } = store.getState().auth;
    if (!isAuthenticated) return;
    const { data, error } = await getUserInfo();
    if (error) return;

    // Due either by this login's response or by the reminder that an earlier login stored.
    const isUpdateDue = loginResponse?.minorUpdateHatirlatmaGoster || minorUpdateReminder.isStored();
    if (data?.showAgreement === true && wasUndecided('agreement')) dispatch(setAgreementModal(true));
    // Only an id of exactly 0 asks for a question; a missing id does not.
    if (loginResponse?.securityQuestionId === 0 && wasUndecided('securityQuestion')) {
      dispatch(setSecurityQuestionModal(true));
    }
    if (isUpdateDue && wasUndecided('minorUpdate')) dispatch(setMinorUpdateModal(true));
  });
  useEffect(() => void runStartUpChecks(), []);

  function queueTrialNotice(data: DashboardComponentsResponse) {
    // If both flags are set, the start notice wins.
    const isStart = data.ucretsizDashboardBaslangicGoster;
    if ((isStart || data.ucretsizDashboardBitisGoster) && wasUndecided('trial')) {
      dispatch(setTrialModal({ key: 'trial', shouldShow: true, meta: { trialStatus: isStart ? 'start' : 'end' } }));
    }
  }
  // The read is skipped until the member type is known.
  const components = useRead(
    dashboardService.endpoints.fetchDashboardComponents,
    isKindKnown ? undefined : SKIP,
    (reply: DashboardComponentsResponse) => reply,
    { onReady: queueTrialNotice },
  );

  const goOn = () => dispatch(showNextModal('agreement'));
  const approveAgreement = () =>
    approval.send(undefined, {
      onSuccess: goOn,
      // A link may have covered the dashboard, which would ask again on the way back.
      onSuccessAfterLeaving: goOn,
      // The sheet covers the page, and with it any error line.
      onFailure: ({ message }) => alertFailure(message),
    });

  const openDetail = (data: DashboardComponentsResponse) => openFirstTarget(data, store.getState().auth);
  /** Nobody who has a report is sent to where one is sold, only because its name has not come. */
  function handleDetailedViewNavigate() {
    // Without loaded components the detail is asked for anew. Calling `openFirstTarget` with
    // undefined would lead to the tutorial page, so a failure raises an alert instead.
    if (components.value) return openDetail(components.value);
    return detail.send(undefined, { onSuccess: openDetail, onFailure: ({ message }) => alertFailure(message) });
  }

  return { approveAgreement, handleDetailedViewNavigate };
}
