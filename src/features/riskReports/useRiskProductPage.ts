import { useSheet } from '@/components/BottomSheet/useSheet';
import { useProductEvents } from '@/features/reports/useProductEvents';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

/** The main button of a product page: a member is asked for whom the report is, a guest is led to `logIn`. */
export function useRiskProductPage(productLabel: string, logIn: () => void) {
  const { t } = useAppTranslation();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const { reportPurchasePress } = useProductEvents(productLabel);
  const choiceSheet = useSheet();

  function startPurchase() {
    reportPurchasePress();
    choiceSheet.open();
  }

  const button = isAuthenticated
    ? { title: t('financialreports.getreport'), onPress: startPurchase }
    : { title: t('common.login.button'), onPress: logIn };
  return { button, choiceSheet };
}
