import { useEffect, useEffectEvent, useRef } from 'react';

import { onPageTouch } from '@/platform/pageTouches/pageTouches';
import { useAppSelector } from '@/store/hooks';

import { sessionTimeoutService } from './sessionTimeoutService';

const THROTTLE_MS = 250;

/** Counts all that a member or a visitor does as activity. The root view carries `getPanHandlers()`. */
export function useActivityTracker() {
  const hasSession = useAppSelector(({ auth, kkck }) => auth.isAuthenticated || kkck.nonRegisteredUserInfo !== null);
  const lastReportAt = useRef(0);

  function reportTouch() {
    const now = Date.now();
    if (!hasSession || now - lastReportAt.current < THROTTLE_MS) return;
    lastReportAt.current = now;
    sessionTimeoutService.markActivity('touch');
  }

  const reportPageTouch = useEffectEvent(reportTouch);
  useEffect(() => onPageTouch(() => reportPageTouch()), []);

  function reportAndDecline() {
    reportTouch();
    return false;
  }

  // Asked on the way down, so that a touch counts also when a button or a list takes it.
  const getPanHandlers = () => ({
    onStartShouldSetResponderCapture: reportAndDecline,
    onMoveShouldSetResponderCapture: reportAndDecline,
    // What no finger on the screen does: typed and dictated text, a focus that moves on, a screen reader's press.
    onChangeCapture: reportTouch,
    onFocusCapture: reportTouch,
    onClickCapture: reportTouch,
  });

  return { getPanHandlers };
}
