import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect, useRef, useState } from 'react';

import { SKIP } from '@/components/screenHooks/useRead';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/sections';

import { selectAnswers } from './compassSubject';
import { fetchAll } from './financalCompassService';

type Subject = string | null | typeof SKIP;

interface CompassOptions {
  /** Only when the section holds nothing about the subject, also on arrival, or also at every return. */
  on?: 'need' | 'arrival' | 'focus';
}

/**
 * Turns the compass section to this page's subject whenever the page is the shown one: a page that lay over it may have
 * turned it to another. Several pages share the answers, and read them with `useCompassAnswers`.
 */
export function useFinancialCompass(subject: Subject, { on = 'need' }: CompassOptions = {}) {
  const store = useAppStore();
  const hasFocus = useIsFocused();
  // A page that is returned to is painted before it asks again.
  const isFocused = useDeferredValue(hasFocus) && hasFocus;
  const askedAbout = useRef<Subject>(SKIP);

  useEffect(() => {
    if (!isFocused || subject === SKIP) return;
    const isDue = on === 'focus' || (on === 'arrival' && askedAbout.current !== subject);
    askedAbout.current = subject;
    if (isDue || !selectAnswers(store.getState(), subject).creditCardInfoResult) store.dispatch(fetchAll(subject));
  }, [store, isFocused, subject, on]);

  const isAwaited = useAppSelector(state => subject !== SKIP && selectIsAwaited(state, subject));
  const [answeredAbout, setAnsweredAbout] = useState<Subject>(SKIP);
  if (!isAwaited && answeredAbout !== subject) setAnsweredAbout(subject);

  /** Until the first answers about the subject have come. */
  return { loadingForFinancialCompass: isAwaited && answeredAbout !== subject };
}

function selectIsAwaited(state: RootState, subject: string | null) {
  const answers = selectAnswers(state, subject);
  return [
    answers.creditCardInfoResult,
    answers.warningServiceInfoResult,
    answers.creditInfoResult,
    answers.overdraftAccountInfoResult,
  ].some(answer => !answer || answer.kind === 'loading');
}
