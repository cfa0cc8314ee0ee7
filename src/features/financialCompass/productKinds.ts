/*
 * Ties each kind of product to its store slot, the action for that slot, its screens and its
 * titles, so that other code can look them up by kind. A list stores the pressed product through
 * setPressed, and the hooks here read it back through pressed. The two entries of a kind must
 * therefore name the same slot, or a detail page would show another product than the one pressed.
 */
import { headerTitles } from '@/navigation/headerTitles';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { setBankCard, setCredit, setOverdraftAccount } from './financialCompassSection';
import type { Product, ProductKind } from './products';

/** Where each kind's pressed product is kept, and the pages that show it. Titles are keys, or fixed texts. */
export const PRODUCT_KINDS = {
  card: {
    pressed: 'bankCard',
    setPressed: setBankCard,
    detailScreen: ScreenNames.CreditCardDetail,
    performanceScreen: ScreenNames.PaymentPerformanceDetail,
    closedScreen: ScreenNames.ClosedCreditCard,
    openTitle: 'financialcompass.creditcarddetail',
    closedTitle: 'financialcompass.closedcreditcarddetail',
  },
  loan: {
    pressed: 'credit',
    setPressed: setCredit,
    detailScreen: ScreenNames.CreditDetail,
    performanceScreen: ScreenNames.CreditsPaymentPerformanceDetail,
    closedScreen: ScreenNames.ClosedCredits,
    openTitle: headerTitles.CreditDetail ?? '',
    closedTitle: headerTitles.ClosedCreditDetail ?? '',
  },
  overdraft: {
    pressed: 'overdraftAccount',
    setPressed: setOverdraftAccount,
    detailScreen: ScreenNames.OverdraftAccountDetail,
    performanceScreen: ScreenNames.OverdraftAccountPaymentPerformanceDetail,
    closedScreen: ScreenNames.ClosedOverdraftAccountDetail,
    openTitle: 'financialcompass.additionalaccountdetail',
    closedTitle: 'financialcompass.closedadditionalaccountdetail',
  },
} as const satisfies Record<ProductKind, object>;

/** Until one has been pressed. */
export const NO_PRODUCT: Product = {
  bank: {},
  isClosed: false,
  percentUsed: 0,
  detail: {},
  performance: { months: [] },
  trend: [],
  isFromRiskReport: false,
};

/**
 * The fallback spares the pages a check for a missing product. It is one shared constant, so it
 * stays the same object from render to render and must not be changed in place.
 */
export function usePressedProduct(kind: ProductKind) {
  return useAppSelector(state => state.financialCompass[PRODUCT_KINDS[kind].pressed]) ?? NO_PRODUCT;
}

/** The title of a kind's detail page. The identifiers of cards and summaries are made of it, too. */
export function useDetailTitle(kind: ProductKind) {
  const { t } = useAppTranslation();
  // The title follows the product in the store, not one that is passed in. Before any press
  // NO_PRODUCT is not closed, so a card's page has its openTitle; after a closed card is pressed
  // it has the closedTitle.
  const { isClosed } = usePressedProduct(kind);
  return t(PRODUCT_KINDS[kind][isClosed ? 'closedTitle' : 'openTitle']);
}
