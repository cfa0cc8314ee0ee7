/*
 * Offers the stored answers about one subject in the shape of `Read`, so that they can be drawn
 * like replies that a page has asked for itself.
 */
import type { Read } from '@/components/screenHooks/useRead';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { selectAnswers, selectIsThirdPerson } from './compassSubject';
import { fetchAll } from './financalCompassService';
import type { Answer } from './financialCompassSection';

/** What the section holds about one subject, and about nobody else. */
export function useCompassAnswers(subject: string | null) {
  const dispatch = useAppDispatch();
  const answers = useAppSelector(state => selectAnswers(state, subject));
  const isThirdPerson = useAppSelector(state => selectIsThirdPerson(state, subject));

  const reload = () => dispatch(fetchAll(subject));
  // An answer that the store doesn't hold yet reads as loading. All four reads share one `reload`,
  // which dispatches `fetchAll` for the subject instead of refreshing a single answer.
  const readOf = <Value>(answer: Answer<Value>): Read<Value> => ({ ...(answer ?? { kind: 'loading' }), reload });

  return {
    answers,
    isThirdPerson,
    reads: {
      card: readOf(answers.creditCardInfoResult),
      loan: readOf(answers.creditInfoResult),
      overdraft: readOf(answers.overdraftAccountInfoResult),
      alert: readOf(answers.warningServiceInfoResult),
    },
  };
}
