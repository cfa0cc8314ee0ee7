/*
 * Lists the calculators offered as shortcuts, as plain data for the card that draws them. Each
 * entry joins a calculator kind, which goes into the store at a press, with the screen that opens.
 */
import type { IconName } from '@/components/Icon/Icon';
import { CALCULATOR_TYPES } from '@/features/calculationTools/calculatorTypes';
import { ScreenNames, type ScreenName } from '@/navigation/screenNames';

interface CalculationTool {
  /** Names the tool in element identifiers. */
  elementKey: string;
  /** The calculator's kind. */
  key: string;
  /** A CMS key. */
  title: string;
  iconName: IconName;
  /**
   * The screen must suit the kind in key, as nothing here ties the two together.
   */
  navigateName: ScreenName;
}

export interface CalculationTools {
  /** A CMS key. */
  title: string;
  content: CalculationTool[];
}

/**
 * The cells appear in this order. Each elementKey must be unique, since it also serves as the
 * React key, and changing one changes the cell's identifier.
 */
export const CALCULATION_TOOLS: CalculationTools = {
  title: 'homepage.calculationtools.title',
  content: [
    {
      elementKey: 'kiraArtis',
      key: CALCULATOR_TYPES.RENT_INCREASE,
      title: 'homepage.calculationtools.rentincreaserate',
      iconName: 'chartGrowth',
      navigateName: ScreenNames.RentIncreaseCalculator,
    },
    {
      elementKey: 'krediHesaplama',
      key: CALCULATOR_TYPES.CREDIT_CALCULATE,
      title: 'calculation.calculateloan',
      iconName: 'financeCalculate',
      navigateName: ScreenNames.CreditCalculator,
    },
    {
      elementKey: 'krediKartAsgari',
      key: CALCULATOR_TYPES.CREDIT_CARD_MIN_PAYMENT,
      title: 'homepage.calculationtools.creditcardminimumpayment',
      iconName: 'creditCardPayment',
      navigateName: ScreenNames.CreditCardMinPayment,
    },
    {
      elementKey: 'kmh',
      key: CALCULATOR_TYPES.KMH,
      title: 'homepage.calculationtools.overdraftinterestrate',
      iconName: 'documentFinance',
      navigateName: ScreenNames.CreditDepositCalculation,
    },
  ],
};
