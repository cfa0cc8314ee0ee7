import { NavigationContext } from '@react-navigation/native';
import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { use, useDeferredValue, useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';

import { abandonRead, type ReadCall } from '@/services/api/abandonRead';
import { outcomeOfFailure, outcomeOfReply, type ReadOutcome } from '@/services/api/readOutcome';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/sections';

/** In an argument's place: there is nothing to ask for, and the read is `idle`. */
export const SKIP = Symbol('skip');

type Stage<Value> = { kind: 'idle' } | { kind: 'loading' } | ReadOutcome<Value>;

export type Read<Value> = (Extract<Stage<Value>, { kind: 'ready' }> | UnreadyStage) & {
  /** Asks again. What is ready stays on screen meanwhile; anything else turns to `loading`. */
  reload: () => void;
  /** For the few views that outlast a failed reload: the last value for this argument, until a refusal. */
  lastValue?: Value;
};

type UnreadyStage = Exclude<Stage<never>, { kind: 'ready' }> & { value?: undefined };

/** For `ReadState` on a page that reads nothing itself, and was opened without what it is about. */
export const IDLE: Read<never> = { kind: 'idle', reload() {} };

/** It has failed or was refused. A denial is final: asking again would not help. */
export const canRetry = ({ kind }: Read<unknown>) => kind === 'failed' || kind === 'refused';

/** A query or a mutation: `chequeService.endpoints.getCheques`. */
export interface Operation<Argument, Reply> {
  name: string;
  initiate: (
    argument: Argument,
    options: { forceRefetch?: boolean; track?: boolean },
  ) => ThunkAction<ReadCall<Reply>, RootState, unknown, UnknownAction>;
  /** A query's takes the argument, a mutation's something else. */
  select?: (argument: never) => (state: RootState) => { data?: unknown };
}

interface ReadOptions<Value> {
  /** Once for each argument, or also each time the screen regains the focus. */
  on?: 'arrival' | 'focus';
  /** A query's kept reply will do, and is drawn at once. A reload always asks the server. */
  cached?: boolean;
  /** Puts the value into a section that another screen reads. Never runs for a late reply. */
  onReady?: (value: Value) => void;
}

interface Progress<Value> {
  /** The operation and its argument; none while skipped. */
  subject?: string;
  isWatched: boolean;
  reloads: number;
  outcome?: ReadOutcome<Value>;
  lastValue?: Value;
}

/**
 * The one way to read from the server for a screen. Arguments are compared by content, and what is given always belongs
 * to the present one: a reply to an earlier argument, or to a screen that has gone, is dropped.
 *
 *     const cheques = useRead(chequeService.endpoints.getCheques, owner ? { owner } : SKIP, readCheques);
 */
export function useRead<Argument, Reply extends object, Value>(
  operation: Operation<Argument, Reply>,
  argument: NoInfer<Argument> | typeof SKIP,
  reader: (reply: NoInfer<Reply>) => Value,
  { on = 'arrival', cached = false, onReady }: ReadOptions<NoInfer<Value>> = {},
): Read<Value> {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const subject = argument === SKIP ? undefined : JSON.stringify([operation.name, argument]);
  const isWatched = useIsWatched(on);

  function begin(): Progress<Value> {
    const beginning = { subject, isWatched, reloads: 0 };
    const kept = cached && argument !== SKIP && operation.select?.(argument as never)(store.getState()).data;
    const outcome = kept ? outcomeOfReply(kept as Reply, reader) : undefined;
    // A refusal is asked for again, and is no answer meanwhile.
    return outcome?.kind === 'ready' ? withOutcome(beginning, outcome) : beginning;
  }

  const [stored, setProgress] = useState(begin);
  const progress = stored.subject === subject ? follow(stored, isWatched) : begin();
  if (progress !== stored) setProgress(progress);
  const { reloads, outcome, lastValue } = progress;

  // Not `useEffectEvent`: inside a memoised component it keeps its first values, and would ask for the first argument.
  const latest = useRef({ operation, argument, reader, onReady });
  useLayoutEffect(() => {
    latest.current = { operation, argument, reader, onReady };
  });

  useEffect(() => {
    const asked = latest.current;
    if (!isWatched || asked.argument === SKIP) return undefined;
    let isCurrent = true;

    function settle(ended: ReadOutcome<Value>) {
      setProgress(current => (current.subject === subject ? withOutcome(current, ended) : current));
      if (ended.kind === 'ready') latest.current.onReady?.(ended.value);
    }

    const options = { forceRefetch: !cached || reloads > 0, track: false };
    const call = dispatch(asked.operation.initiate(asked.argument as Argument, options));
    void call.unwrap().then(
      reply => isCurrent && settle(outcomeOfReply(reply, latest.current.reader)),
      (failure: unknown) => isCurrent && settle(outcomeOfFailure(failure)),
    );
    return () => {
      isCurrent = false;
      abandonRead(dispatch, call);
    };
  }, [dispatch, subject, isWatched, reloads, cached]);

  const reload = () => setProgress(current => ({ ...askedAgain(current), reloads: current.reloads + 1 }));
  const stage: Stage<Value> = outcome ?? { kind: subject === undefined ? 'idle' : 'loading' };
  return { ...stage, lastValue, reload };
}

/** The same object while nothing has changed. */
function follow<Value>(progress: Progress<Value>, isWatched: boolean): Progress<Value> {
  if (progress.isWatched === isWatched) return progress;
  return { ...(isWatched ? askedAgain(progress) : progress), isWatched };
}

function askedAgain<Value>(progress: Progress<Value>): Progress<Value> {
  return progress.outcome?.kind === 'ready' ? progress : { ...progress, outcome: undefined };
}

function withOutcome<Value>(progress: Progress<Value>, outcome: ReadOutcome<Value>): Progress<Value> {
  if (outcome.kind === 'ready') return { ...progress, outcome, lastValue: outcome.value };
  return { ...progress, outcome, lastValue: outcome.kind === 'refused' ? undefined : progress.lastValue };
}

/** Unlike `useIsFocused`, this redraws no screen that reads on arrival, and works outside a navigator. */
function useIsWatched(on: 'arrival' | 'focus') {
  const screen = use(NavigationContext);
  const navigation = on === 'focus' ? screen : undefined;

  function subscribe(onChange: () => void) {
    const removers = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
    return () => removers.forEach(remove => remove?.());
  }

  const isFocused = useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
  // A screen that is returned to is painted before it asks again.
  return useDeferredValue(isFocused) && isFocused;
}
