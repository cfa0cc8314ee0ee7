import { useRead } from '@/components/screenHooks/useRead';
import { useMyPackages } from '@/features/packages/useMyPackages';

import { readAlertFindings } from '../alertFindings';
import { alertService } from '../alertService';
import { packageReminderOf } from './packageReminder';

/** The results and the member's packages, side by side and anew at every return. */
export function useResultWatch() {
  const findings = useRead(alertService.endpoints.resultWatch, undefined, readAlertFindings, { on: 'focus' });
  const packages = useMyPackages('focus').value;

  return { findings, reminder: packages && packageReminderOf(packages) };
}
