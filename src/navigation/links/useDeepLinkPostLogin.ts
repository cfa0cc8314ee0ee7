import { useEffect, useRef } from 'react';

import { clearDeepLink } from '@/store/deepLinkSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { getCurrentScreen, resetStackWithTab, resetToStack } from '../navigationService';
import { ScreenNames } from '../screenNames';
import { linkedPages } from './linkedPages';
import { AUTH_REQUIRED_PATHS } from './linkTables';
import { decode, segmentsOf } from './parseLink';

/** Opens the stored link once a member is logged in and has neither a password to renew nor a question to choose. */
export function useDeepLinkPostLogin() {
  const dispatch = useAppDispatch();
  const { path, params } = useAppSelector(state => state.deepLink);
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const passwordExpired = useAppSelector(state => state.auth.accountInfo.passwordExpired);
  const lacksQuestion = useAppSelector(state => state.auth.loginResponse?.securityQuestionId === 0);
  const wasAuthenticated = useRef(isAuthenticated);

  useEffect(() => {
    const hasJustLoggedIn = isAuthenticated && !wasAuthenticated.current;
    wasAuthenticated.current = isAuthenticated;
    if (!path) return;
    // The login leads to these two pages by itself. Kept, a link to one would open it again once it is done.
    const screen = screenOf(path);
    const isRenewal = passwordExpired && screen === ScreenNames.ResetPasswordWithPeriod;
    const isQuestion = screen === ScreenNames.SecurityQuestionScreen;
    if (isRenewal) dispatch(clearDeepLink());
    if (!isAuthenticated || passwordExpired) return;

    const hasOpened = !lacksQuestion && replay(path, params);
    if (!lacksQuestion || isQuestion) dispatch(clearDeepLink());
    // With a link stored, the one-time-password step leaves the next move to the replay.
    if (!hasOpened && hasJustLoggedIn && getCurrentScreen() === ScreenNames.Otp) resetStackWithTab();
  }, [dispatch, isAuthenticated, path, params, passwordExpired, lacksQuestion]);
}

const screenOf = (path: string) => AUTH_REQUIRED_PATHS.get(segmentsOf(path)[0] ?? '');

function replay(path: string, query: Record<string, unknown>) {
  const [, second] = segmentsOf(path);
  const name = screenOf(path);
  if (!name) return false;
  const referenceNo = name === ScreenNames.RiskReportDetail && second && decode(second);
  resetToStack(linkedPages(name, query, referenceNo ? [['referenceNo', referenceNo]] : []));
  return true;
}
