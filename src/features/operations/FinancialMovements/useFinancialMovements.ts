/*
 * Reads the purchases for the choices in the store and hands them out with a ref to their list.
 * The ref works only once the page has given it to the list.
 */
import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

import { usePagedRead } from '@/components/PagedList/usePagedRead';
import { useFocus } from '@/components/screenHooks/useFocus';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { clearFinancialMovementsScreen } from '../financialMovementSection';
import { purchaseSource, type PurchaseRow } from './purchaseSource';

export function useFinancialMovements() {
  const dispatch = useAppDispatch();
  const choices = useAppSelector(state => state.financialMovement);
  const purchases = usePagedRead(purchaseSource, choices);
  const list = useRef<FlatList<PurchaseRow>>(null);

  // Coming back from the filter page shows the list from its top; while no list is mounted,
  // nothing happens.
  useFocus(() => list.current?.scrollToOffset({ offset: 0, animated: false }));

  // The choices outlast the way to the detailed filter and back, but not the visit.
  useEffect(() => () => void dispatch(clearFinancialMovementsScreen()), [dispatch]);

  return { purchases, list };
}
