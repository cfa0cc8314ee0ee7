import type { RootState } from '@/store/sections';

import { NO_ANSWERS } from './financialCompassSection';

// The compass is about a subject: the reference of a risk report, or null for the member as they stand today.

export const selectSubject = (state: RootState) => state.financialCompass.subject;

export const selectAnswers = ({ financialCompass }: RootState, subject: string | null) =>
  financialCompass.subject === subject ? financialCompass : NO_ANSWERS;

/** The held report, when it is the subject's own: another may have taken its place. */
export function selectReportOf({ creditScoreReport: { report } }: RootState, subject: string | null) {
  return subject !== null && report?.referenceNo === subject ? report : undefined;
}

/** A report's answers are a stranger's until that very report says otherwise. */
export function selectIsThirdPerson(state: RootState, subject = selectSubject(state)) {
  const report = selectReportOf(state, subject);
  return subject !== null && (!report || Boolean(report.masked));
}
