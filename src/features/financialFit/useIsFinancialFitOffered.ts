import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** The operator's switch. While it is off the report is neither sold nor has a history. */
export function useIsFinancialFitOffered() {
  const { c } = useAppTranslation();
  return c('financialfit.isactive').value?.toLowerCase() === 'true';
}
