/*
 * Holds the data of the calculators' menu: one row for each calculator, in the order of display,
 * and the tips under them. A row's key is the kind that gets stored when it is pressed, and its
 * route the screen that opens then.
 */
import type { IconName } from '@/components/Icon/Icon';
import { ScreenNames, type ScreenName } from '@/navigation/screenNames';

import { CALCULATOR_TYPES } from '../calculatorTypes';

/**
 * The key also serves as the React key of the row, so two rows must not share one.
 */
export interface MenuRow {
  /** The calculator's kind. */
  key: string;
  /** A CMS key or a plain text. */
  title: string;
  iconName: IconName;
  /**
   * Becomes part of the row's element identifier, apart from the key, so either can change without
   * the other.
   */
  testID: string;
  /** A row without one is marked as coming soon. */
  route?: ScreenName;
}

/**
 * Rows with a route take their key from CALCULATOR_TYPES, the values by which the result page
 * finds its layout. Rows without a route write theirs out as plain text.
 */
export const CALCULATOR_TOOLS_MENU: MenuRow[] = [
  {
    key: CALCULATOR_TYPES.RENT_INCREASE,
    title: 'calculation.rentincreaserate.title',
    iconName: 'chartGrowth',
    testID: 'kiraArtis',
    route: ScreenNames.RentIncreaseCalculator,
  },
  {
    key: CALCULATOR_TYPES.CREDIT_CALCULATE,
    title: 'calculation.calculateloan',
    iconName: 'financeCalculate',
    testID: 'krediHesaplama',
    route: ScreenNames.CreditCalculator,
  },
  { key: 'PAYMENT_SCHEDULE', title: 'Kredi Ara Ödeme', iconName: 'paymentSchedule', testID: 'krediAraOdeme' },
  { key: 'SAVING_PAYMENTS', title: 'Erken Kredi Kapama', iconName: 'savingPayments', testID: 'erkenKrediKapama' },
  {
    key: CALCULATOR_TYPES.KMH,
    title: 'homepage.calculationtools.overdraftinterestrate',
    iconName: 'documentFinance',
    testID: 'kmh',
    route: ScreenNames.CreditDepositCalculation,
  },
  {
    key: 'CREDIT_CARD_LATE',
    title: 'Kredi Kartı Gecikme Faizi',
    iconName: 'creditCardLate',
    testID: 'krediKartGecikme',
  },
  {
    key: CALCULATOR_TYPES.CREDIT_CARD_MIN_PAYMENT,
    title: 'Kredi Kartı Asgari Ödeme',
    iconName: 'creditCardPayment',
    testID: 'krediKartAsgari',
    route: ScreenNames.CreditCardMinPayment,
  },
];

/**
 * The keys 1 to 4 tell the tips apart in the list and in their identifiers, offer_1 to offer_4,
 * since their content is the same.
 */
export const FINANCIAL_OFFERS = [1, 2, 3, 4].map(key => ({
  key,
  content: 'Kredi kartının ilk dönem ödemesi kartın asgari ödeme tutarının belirlenmesinde etkilidir.',
}));
