import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { usePurchaseChoice } from './usePurchaseChoice';

/** The main button of a product page: a member is asked for whom the report is, a guest is led to `logIn`. */
export function useRiskProductPage(productLabel: string, logIn: () => void) {
  const { t } = useAppTranslation();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const { choiceSheet, startPurchase } = usePurchaseChoice(productLabel);

  const button = isAuthenticated
    ? { title: t('financialreports.getreport'), onPress: startPurchase }
    : { title: t('common.login.button'), onPress: logIn };
  return { button, choiceSheet };
}
