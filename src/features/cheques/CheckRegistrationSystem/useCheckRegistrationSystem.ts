/*
 * Holds the tab and the date of the cheque list page and derives its list and reminder from them.
 * The tab's key selects what the paged read fetches, and the reminder is worked out anew from the
 * loaded rows on each render.
 */
import { useState } from 'react';

import { usePagedRead } from '@/components/PagedList/usePagedRead';
import { useFocus } from '@/components/screenHooks/useFocus';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppDispatch } from '@/store/hooks';

import type { RegisteredCheck } from '../chequeTypes';
import { clearSelectedCheck } from '../kkckSection';
import { CHECK_TABS, checkListSource, dueReminderOf } from './checkList';

export function useCheckRegistrationSystem() {
  const dispatch = useAppDispatch();
  const [tabIndex, handleTabChange] = useState(0);
  // Made once per mount, so later renders keep the same day and the same object.
  const [today] = useState(() => new Date());
  const tab = CHECK_TABS[tabIndex] ?? CHECK_TABS[0];
  const list = usePagedRead(checkListSource, tab.key);

  // Coming back from a cheque's page drops the chosen cheque from the store.
  useFocus(() => dispatch(clearSelectedCheck()));

  return {
    tab,
    tabIndex,
    list,
    today,
    reminder: dueReminderOf(list.value ?? [], today),
    handleTabChange,
    handleNewCheckRegistration: () => navigate(ScreenNames.CheckRegistrationSelection),
    handleCheckDetailPress: (checkData: RegisteredCheck) =>
      navigate(ScreenNames.CheckDetail, { checkData, activeTab: tab.key }),
  };
}
