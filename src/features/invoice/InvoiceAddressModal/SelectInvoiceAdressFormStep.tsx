/*
 * The last step of the address sheet: a form that shows the chosen city and district and asks for
 * the street. The two places come in as props and cannot be changed here, only by going back. On a
 * press the form is validated, and the whole address goes to `onComplete` with codes for the
 * places.
 */
import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Form } from '@/components/Form/Form';
import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { KeyboardScrollView } from '@/components/KeyboardScrollView/KeyboardScrollView';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { yup } from '@/services/validators';

import type { Place } from '../invoiceService';
import type { InvoiceAddress } from '../invoiceTypes';
import { invoiceAddressModalStyle } from './invoiceAddressModalStyle';

interface SelectInvoiceAdressFormStepProps {
  city: Place;
  district: Place;
  onComplete: (address: InvoiceAddress) => void;
}

/**
 * Only the street is checked, because the places are already chosen when this step is drawn. An
 * empty string is refused too.
 */
const selectInvoiceAddressSchema = yup.object({ address: yup.string().required('Bu alan boş bırakılamaz') });

/**
 * Each list offers just the chosen place, enough for the field to find the name that belongs to
 * the code in the form's values.
 */
const fieldsOf = (city: Place, district: Place): FormFieldDescriptor[] => [
  { name: 'city', label: 'İl', type: 'selectList', options: [city], disabled: true },
  { name: 'district', label: 'İlçe', type: 'selectList', options: [district], disabled: true },
  { name: 'address', label: 'Adres', multiline: true, format: 'formatAddress' },
];

export function SelectInvoiceAdressFormStep({ city, district, onComplete }: SelectInvoiceAdressFormStepProps) {
  const styles = useThemedStyle(invoiceAddressModalStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // The defaults hold `key`, the code, and not `value`, the name.
  const methods = useFormHandler<InvoiceAddress>({
    validationSchema: selectInvoiceAddressSchema,
    defaultValues: { city: city.key, district: district.key, address: '' },
  });

  return (
    <KeyboardScrollView makesRoom contentContainerStyle={styles.form}>
      <Form methods={methods} fields={fieldsOf(city, district)} />
      <Button
        {...ElementIDs.button(screen, 'selectInvoiceAdressFormStep_continueButton')}
        title={t('common.continue.button')}
        onPress={() => methods.handleSubmit(address => onComplete(address))()}
      />
    </KeyboardScrollView>
  );
}
