/*
 * Reads the paged list for one kind of agreement, and applies the stored filter when the kind is
 * the sales agreement. The filter lives in the store, so it is cleared when the kind changes or
 * the screen goes.
 */
import { useEffect } from 'react';

import { usePagedRead, type PagedRead } from '@/components/PagedList/usePagedRead';
import { SKIP } from '@/components/screenHooks/useRead';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { clearAgreementFilterState } from '../agreementFilterSection';
import type { Agreement } from '../agreementService';
import { AGREEMENT_LIST_SCREEN_TYPE, type AgreementKind } from '../agreementTypes';
import { agreementSource } from './agreementSource';

export function useAgreementFilter(kind: AgreementKind | undefined) {
  const dispatch = useAppDispatch();
  const hasFilter = kind === AGREEMENT_LIST_SCREEN_TYPE.salesAgreement;
  const filter = useAppSelector(state => (hasFilter ? state.agreementFilter : undefined));
  // Without a kind there is nothing to ask for, so the read is skipped.
  const read = usePagedRead(agreementSource, kind ? { kind, filter } : SKIP);

  // The next list starts afresh.
  useEffect(() => () => void dispatch(clearAgreementFilterState()), [dispatch, kind]);

  // If 14 rows came back, the first 10 are kept.
  const isCut = read.kind === 'ready' && filter?.period === 'LAST_10';
  const list: PagedRead<Agreement> = isCut ? { ...read, value: read.value.slice(0, 10) } : read;
  return { list, hasFilter };
}
