/*
 * Opens the shared result page with the content that fits an order's outcome. The contents are
 * built once, when the module loads, and a call only picks one by its key.
 */
import type { GenericSuccessParams } from '@/components/GenericSuccess/genericSuccessRoutes';
import { comingSoonPageContent } from '@/features/auth/comingSoonPageContent';
import { navigate, reset } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

const errorPage = (key: string): GenericSuccessParams => ({
  title: key,
  description: key,
  iconName: 'redCircleError',
  primaryButton: { name: 'common.tryagain.button', onPress: () => reset(ScreenNames.FinancialFitTutorial) },
});

const FinancialFitErrorPageContent = errorPage('financialfit.transactionnotcomplate');
const CreditScoreFailedErrorPageContent = errorPage('financialfit.creditscorefailederrorpage');

const RESULT_PAGES = {
  accepted: comingSoonPageContent('Satın Al'),
  noScore: CreditScoreFailedErrorPageContent,
  failed: FinancialFitErrorPageContent,
};

/**
 * The parameter is typed by the keys above, so an outcome without a page does not compile.
 */
export const showResult = (outcome: keyof typeof RESULT_PAGES) =>
  navigate(ScreenNames.GenericSuccess, RESULT_PAGES[outcome]);
