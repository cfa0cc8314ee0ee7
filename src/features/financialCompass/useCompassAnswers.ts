import { useFocus } from '@/components/screenHooks/useFocus';
import type { Read } from '@/components/screenHooks/useRead';
import { useAppSelector } from '@/store/hooks';

import { selectIsThirdPerson } from './compassSubject';
import { NO_ANSWERS, type Answer } from './financialCompassSection';
import { useFinancialCompass } from './useFinancialCompass';

/** What the section holds about one subject, and about nobody else. */
export function useCompassAnswers(subject: string | null) {
  const { fetchAll } = useFinancialCompass();
  const compass = useAppSelector(state => state.financialCompass);
  const isThirdPerson = useAppSelector(state => selectIsThirdPerson(state, subject));
  const answers = compass.subject === subject ? compass : NO_ANSWERS;

  const reload = () => fetchAll(subject ? { raporReferansNo: subject } : {});
  const readOf = <Value>(answer: Answer<Value>): Read<Value> => ({ ...(answer ?? { kind: 'loading' }), reload });

  return {
    answers,
    isThirdPerson,
    reload,
    reads: {
      card: readOf(answers.creditCardInfoResult),
      loan: readOf(answers.creditInfoResult),
      overdraft: readOf(answers.overdraftAccountInfoResult),
      alert: readOf(answers.warningServiceInfoResult),
    },
  };
}

/** The same for a page that a link may open: when nobody has asked about the subject, it does. */
export function useAskedCompassAnswers(subject: string | null) {
  const compass = useCompassAnswers(subject);
  useFocus(() => compass.answers.creditCardInfoResult === null && compass.reload());
  return compass;
}
