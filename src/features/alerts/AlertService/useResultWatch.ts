import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useState } from 'react';

import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { readMyPackages } from '@/features/packages/packageReplies';
import { packagesService } from '@/features/packages/packagesService';
import type { RootState } from '@/store/sections';

import { readAlertFindings } from '../alertFindings';
import { alertService } from '../alertService';
import { packageReminderOf } from './packageReminder';

const { getNoticeConf, resultWatch } = alertService.endpoints;

/** Two requests that are read as one: the results are asked for by the configuration's identifier, even a refused one's. */
const resultsAfterConfiguration = (onConfiguration: () => void) => ({
  name: resultWatch.name,
  initiate: () => (dispatch: ThunkDispatch<RootState, unknown, UnknownAction>) => {
    let isWanted = true;
    async function unwrap() {
      const { uyariId } = await dispatch(getNoticeConf.initiate(undefined, { track: false })).unwrap();
      if (!isWanted) return {};
      onConfiguration();
      return dispatch(resultWatch.initiate({ uyariId }, { track: false })).unwrap();
    }
    return { unwrap, unsubscribe: () => void (isWanted = false) };
  },
});

/** At every return: the configuration, and then the results and the member's packages side by side. */
export function useResultWatch() {
  const [arePackagesDue, setPackagesDue] = useState(false);
  const packages = useRead(packagesService.endpoints.getMyPackages, arePackagesDue ? undefined : SKIP, readMyPackages);
  const askForPackages = () => (arePackagesDue ? packages.reload() : setPackagesDue(true));
  const findings = useRead(resultsAfterConfiguration(askForPackages), undefined, readAlertFindings, { on: 'focus' });

  return { findings, reminder: packages.value && packageReminderOf(packages.value) };
}
