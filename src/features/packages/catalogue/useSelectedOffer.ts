import type { Read } from '@/components/screenHooks/useRead';
import { useAppSelector } from '@/store/hooks';

import type { SaleablePackage } from '../packageTypes';
import { useOwnCatalogue } from './useOwnCatalogue';

export interface SelectedOffer {
  offer?: SaleablePackage;
  /** Present until the member's own terms are there: what was selected may still have the guests' price. */
  unread?: Read<unknown>;
  /** The member's catalogue lacks it. */
  isWithheld: boolean;
}

/** On the terms of the member's own list alone. Only what may be asked for before buying is never forgotten. */
export function onOwnTerms(selected: SaleablePackage, own: SaleablePackage[]): SaleablePackage | undefined {
  const offer = own.find(({ id }) => id === selected.id);
  return offer && { ilkRaporUretimiZorunlu: selected.ilkRaporUretimiZorunlu, ...offer };
}

/** The selected package, as whoever is looking at it may buy it. A guest may log in on the way. */
export function useSelectedOffer(options?: { refresh: boolean }): SelectedOffer {
  const selected = useAppSelector(state => state.packages.selectedPackage) ?? undefined;
  const isGuest = useAppSelector(state => !state.auth.isAuthenticated);
  const own = useOwnCatalogue({ isNeeded: selected !== undefined, ...options });

  if (isGuest || !selected) return { offer: selected, isWithheld: false };
  if (own.kind !== 'ready') return { offer: selected, unread: own, isWithheld: false };
  const offer = onOwnTerms(selected, own.value);
  return { offer: offer ?? selected, isWithheld: !offer };
}
