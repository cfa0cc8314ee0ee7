import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { abandonRead, type ReadCall } from '@/services/api/abandonRead';
import { outcomeOfFailure, outcomeOfReply, type ReadOutcome } from '@/services/api/readOutcome';
import { useAppDispatch } from '@/store/hooks';

import { SKIP, type Operation, type Read } from '../screenHooks/useRead';

export interface Page<Row> {
  rows: Row[];
  /** How many rows there are on all pages, where the server tells. Only the first page's is shown. */
  total?: number;
  /** The figures over the whole list, as shown. Only the first page's count. */
  totals?: { count: string; amount: string };
}

/** How one list is asked for, page by page. It is a constant beside its operation. */
export interface PagedSource<Criteria, Request, Reply, Row> {
  operation: Operation<Request, Reply>;
  /** Runs as the request leaves, so it may read the clock. `held` is empty for the first page. */
  request: (criteria: Criteria, held: Page<Row>[]) => Request;
  /** Sees only replies that said yes, and may throw, as the reader of `useRead`. */
  read: (reply: Reply, held: Page<Row>[]) => Page<Row>;
  /** `held` ends with the page that has just come. */
  hasMore: (held: Page<Row>[], criteria: Criteria) => boolean;
  /** Leaves out a row that an earlier page has brought. */
  idOf?: (row: Row) => unknown;
  /** A request waits for the one under way, even where that one's reply is no longer wanted. */
  oneAtATime?: boolean;
}

/** The state of the first page, with all rows so far as its value. */
export type PagedRead<Row> = Read<Row[]> & {
  total?: number;
  totals?: Page<Row>['totals'];
  /** Absent at the end of the list. It is `idle` until `loadMore` asks for it. */
  nextPage?: Read<never>;
  loadMore: () => void;
};

type Failure = Exclude<ReadOutcome<never>, { kind: 'ready' }>;

interface Progress<Row> {
  subject?: string;
  pages: Page<Row>[];
  /** Of the page after those held. */
  next: { kind: 'idle' } | { kind: 'loading' } | Failure;
}

const start = <Row>(subject?: string): Progress<Row> => ({
  subject,
  pages: [],
  next: { kind: subject === undefined ? 'idle' : 'loading' },
});

/**
 * `useRead` for a list that comes in pages. Criteria are compared by content: new ones empty the list and ask for the
 * first page, and a reply to earlier ones is dropped.
 */
export function usePagedRead<Criteria, Request, Reply extends object, Row>(
  source: PagedSource<Criteria, Request, Reply, Row>,
  criteria: NoInfer<Criteria> | typeof SKIP,
): PagedRead<Row> {
  const dispatch = useAppDispatch();
  const subject = criteria === SKIP ? undefined : JSON.stringify([source.operation.name, criteria]);
  const [stored, setProgress] = useState(() => start<Row>(subject));
  const progress = stored.subject === subject ? stored : start<Row>(subject);
  if (progress !== stored) setProgress(progress);

  const running = useRef<Promise<void>>(undefined);
  const calls = useRef(new Set<ReadCall<Reply>>());
  const latest = useRef({ source, criteria });
  useLayoutEffect(() => {
    latest.current = { source, criteria };
  });

  useEffect(() => {
    const { source: asked, criteria: wanted } = latest.current;
    if (progress.next.kind !== 'loading' || wanted === SKIP) return undefined;
    let isCurrent = true;

    async function load() {
      if (!isCurrent) return;
      const request = asked.request(wanted as Criteria, progress.pages);
      const call = dispatch(asked.operation.initiate(request, { forceRefetch: true, track: false }));
      calls.current.add(call);
      const read = (reply: Reply) => asked.read(reply, progress.pages);
      const outcome = await call.unwrap().then(reply => outcomeOfReply(reply, read), outcomeOfFailure);
      calls.current.delete(call);
      call.unsubscribe?.();
      setProgress(current => (current === progress ? withOutcome(current, outcome) : current));
    }

    running.current = asked.oneAtATime && running.current ? running.current.then(load) : load();
    return () => {
      isCurrent = false;
    };
  }, [dispatch, progress]);

  // Only now: a source that asks one at a time has the server finish what an earlier choice has begun.
  useEffect(() => {
    const underWay = calls.current;
    return () => underWay.forEach(call => abandonRead(dispatch, call));
  }, [dispatch]);

  const { pages, next } = progress;
  const reload = () => setProgress(current => start(current.subject));
  const askAgain = () =>
    setProgress(current => (current === progress ? { ...current, next: { kind: 'loading' } } : current));
  if (criteria === SKIP || pages.length === 0) return { ...next, reload, loadMore: () => {} };

  const hasMore = source.hasMore(pages, criteria as Criteria);
  return {
    kind: 'ready',
    value: rowsOf(pages, source.idOf),
    total: pages[0]?.total,
    totals: pages[0]?.totals,
    nextPage: hasMore ? { ...next, reload: askAgain } : undefined,
    reload,
    loadMore: () => (hasMore && next.kind === 'idle' ? askAgain() : undefined),
  };
}

function withOutcome<Row>(progress: Progress<Row>, outcome: ReadOutcome<Page<Row>>): Progress<Row> {
  if (outcome.kind !== 'ready') return { ...progress, next: outcome };
  return { ...progress, pages: [...progress.pages, outcome.value], next: { kind: 'idle' } };
}

function rowsOf<Row>(pages: Page<Row>[], idOf?: (row: Row) => unknown) {
  if (!idOf) return pages.flatMap(page => page.rows);
  const known = new Set<unknown>();
  return pages.flatMap(page => {
    const fresh = page.rows.filter(row => !known.has(idOf(row)));
    fresh.forEach(row => known.add(idOf(row)));
    return fresh;
  });
}
