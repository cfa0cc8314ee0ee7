import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

/** The product type of the history's tab, as the server knows it. */
export const FINANCIAL_FIT_TAB = 5;

export const openPastFitReports = () => navigate(ScreenNames.PastReports, { urunTipi: FINANCIAL_FIT_TAB });
