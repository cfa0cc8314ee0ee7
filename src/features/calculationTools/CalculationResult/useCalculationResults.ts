/*
 * Gives the result page what it shows and does. The hook reads the kind, the reply and the card
 * figures from the store, has describeResult make the view from them on each render, and hands
 * that same view to the sharing text. Beside it come the financial cards, which depend on whether
 * the member is a company, and the gap of the layout.
 */
import type { IconName } from '@/components/Icon/Icon';
import type { ImageKey } from '@/components/Picture/Images';
import { showToast } from '@/components/Toast/showToast';
import { ScreenNames, type ScreenName } from '@/navigation/screenNames';
import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { log } from '@/platform/log/log';
import { shareText } from '@/platform/share/shareFile';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { CALCULATOR_TYPES } from '../calculatorTypes';
import { describeResult, prepareSharingText } from './resultModel';

export interface FinancialCardItem {
  elementKey: string;
  /** A CMS key; its description is the card's subtitle. */
  title: string;
  iconTitle: IconName;
  backgroundImg: ImageKey;
  navigateToScreen: ScreenName;
}

/**
 * The risk report has a tutorial of its own for companies; the credit score card leads everyone to
 * the same screen.
 */
const financialCardsOf = (isCompany: boolean): FinancialCardItem[] => [
  {
    elementKey: 'veltoraKrediNotu',
    title: 'calculation.veltoracreditscore',
    iconTitle: 'analyticArrow',
    backgroundImg: 'blueGradient',
    navigateToScreen: ScreenNames.CreditScoreTutorial,
  },
  {
    elementKey: 'notluRiskRaporu',
    title: 'financialreports.riskreportscore',
    iconTitle: 'document',
    backgroundImg: 'navyGradient',
    navigateToScreen: isCompany ? ScreenNames.CommercialRiskReportTutorial : ScreenNames.RiskReportTutorial,
  },
];

export function useCalculationResults() {
  const { t } = useAppTranslation();
  const { calculationToolType, result, creditDetails } = useAppSelector(state => state.calculationTools);
  const isCompany = useAppSelector(selectIsCommercial);
  const view = describeResult(calculationToolType, result, creditDetails);

  // Nothing may be awaited before it: a browser shares only within the press.
  function share() {
    // Just the 'clipboard' way needs a toast, as the member would otherwise not learn that the
    // text was copied. A rejection is logged and shows no message.
    shareText(prepareSharingText(view, t, addressOpener.storePage)).then(
      way => way === 'clipboard' && showToast({ text1: t('calculation.copied') }),
      (error: unknown) => log.error('The result was not shared:', error),
    );
  }

  // The rent calculator gets a gap of 40, the other kinds 24.
  return {
    view,
    share,
    displayFinancialCards: financialCardsOf(isCompany),
    gapSize: calculationToolType === CALCULATOR_TYPES.RENT_INCREASE ? 40 : 24,
  };
}
