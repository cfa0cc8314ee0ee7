import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

const FINANCIAL_FIT_TAB = 5;

export const openPastFitReports = () => navigate(ScreenNames.PastReports, { urunTipi: FINANCIAL_FIT_TAB });
