/*
 * Holds the form of the credit question and works out which fields are open. The choice and the
 * bank are watched, the bank list is read from the server, and the product list comes from the
 * ordered content items. From these the hook derives the locks and the fields, which exist for the
 * "used" choice alone.
 */
import { useWatch } from 'react-hook-form';

import { selectOptionsOf } from '@/components/Form/selectOptionsOf';
import { useFieldChange } from '@/components/Form/useFieldChange';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useRead } from '@/components/screenHooks/useRead';
import { krsFields } from '@/features/auth/forms/fields';
import { krsSchema } from '@/features/auth/forms/schemas';
import { getOrderedItems } from '@/services/content/getOrderedItems';
import { metadataRequest, onboardingService, readBanks } from '@/services/onboardingService';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CREDIT_USE, type KrsValues } from './krsAnswer';

const BANK_LIST_KEY = '169';

/** The choice, and the two lists that follow it: first the institution, then the product. */
export function useKrsForm() {
  const { lang } = useAppTranslation();
  const form = useFormHandler<KrsValues>({
    validationSchema: krsSchema,
    defaultValues: { didUseCreditProduct: '', usedFinancialCorp: '', creditVariant: '' },
  });
  // Watching makes the hook render again on a change; without it the fields and locks below would
  // keep their old state.
  const [choice, bank] = useWatch({ control: form.control, name: ['didUseCreditProduct', 'usedFinancialCorp'] });
  const banks = useRead(onboardingService.endpoints.fetchOnboardingData, metadataRequest(BANK_LIST_KEY), readBanks);
  const bankList = selectOptionsOf(banks.value, option => option);
  // The key later travels as soruKodu, and the title is what people see and what the analytics
  // event names. A missing title becomes an empty text.
  const questionList = getOrderedItems('krssorulari', lang).map(({ key, title = '' }) => ({ key, value: title }));

  // Emptied here because the hidden fields would otherwise keep their values and show the old bank
  // and product when the person switches back to "used".
  useFieldChange(form, 'didUseCreditProduct', newChoice => {
    if (newChoice !== CREDIT_USE.NEVER) return;
    form.setValue('usedFinancialCorp', '');
    form.setValue('creditVariant', '');
  });

  const lists = { usedFinancialCorpOptions: bankList, creditVariantOptions: questionList };
  // A list that has not come would open as one without banks.
  const locks = { usedFinancialCorpDisabled: banks.kind !== 'ready', creditVariantDisabled: !bank };
  const productFields = choice === CREDIT_USE.USED ? krsFields(lists, locks) : undefined;
  return { form, banks, questionList, productFields };
}
