/*
 * Builds the four tabs of the screen, with titles worded for the member or for somebody else. Each
 * title may carry the number of products from the matching read. It keeps no state, so calling it
 * again with newer reads is what brings the counts up to date.
 */
import type { Read } from '@/components/screenHooks/useRead';
import type { Translate } from '@/services/translations/i18n';

import type { ProductGroup, ProductKind } from '../products';

const Tabs = { CREDIT_CARDS: '1', LOANS: '2', OVERDRAFT_ACCOUNTS: '3', COMMERCIAL_RISK: '4' } as const;

interface MenuTab {
  key: string;
  elementKey: string;
  title: string;
  /** None for the commercial limits. */
  kind?: ProductKind;
}

/**
 * The order here is the order on screen, and the selected tab is held as an index into it. Moving
 * an entry changes which tab an index opens.
 */
const MENU: (Omit<MenuTab, 'title'> & { own: string; other: string })[] = [
  {
    key: Tabs.CREDIT_CARDS,
    elementKey: 'creditCards',
    kind: 'card',
    own: 'financialcompass.mycreditcards.tab',
    other: 'Kredi Kartları ({{count}})',
  },
  {
    key: Tabs.LOANS,
    elementKey: 'loans',
    kind: 'loan',
    own: 'financialcompass.myloans.tab',
    other: 'Krediler ({{count}})',
  },
  {
    key: Tabs.OVERDRAFT_ACCOUNTS,
    elementKey: 'overdraftAccount',
    kind: 'overdraft',
    own: 'financialcompass.myadditionalaccounts.tab',
    other: 'Ek Hesaplar ({{count}})',
  },
  {
    key: Tabs.COMMERCIAL_RISK,
    elementKey: 'commercialRisk',
    own: 'financialcompass.mycommerciallimits.tab',
    other: 'Ticari Limitler',
  },
];

/** A tab whose answer is not there has no count. */
export function getMenuTabs(
  reads: Record<ProductKind, Read<ProductGroup>>,
  isThirdPerson: boolean,
  t: Translate,
): MenuTab[] {
  return MENU.map(({ own, other, ...tab }) => {
    // Only a missing count becomes empty; 0 is kept. A count of 3 makes 'Krediler (3)', while a
    // missing one makes 'Krediler ()', from which the replace below strips the space and the
    // brackets.
    const count = (tab.kind && reads[tab.kind].value?.count) ?? '';
    return { ...tab, title: t(isThirdPerson ? other : own, { count }).replace(/\s*\(\)/, '') };
  });
}
