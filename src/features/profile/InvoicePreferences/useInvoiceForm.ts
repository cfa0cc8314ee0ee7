/*
 * Holds the values of the invoice form, checks them and sends them. The address text starts from
 * the saved one, city and district are left to useAddressFields, and the e-mail is copied in from
 * the profile at the moment of saving. submit then validates all four values and, if they pass,
 * hands them to the write, which reports success through a notice.
 */
import { object, string, type InferType } from 'yup';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useWrite } from '@/components/screenHooks/useWrite';
import { invoiceService } from '@/features/invoice/invoiceService';
import { useAddressFields } from '@/features/invoice/useAddressFields';
import { isAccepted } from '@/services/api/envelope';

import { showChangeSaved } from '../showChangeSaved';
import type { InvoiceOpening } from './useInvoicePreferences';

/**
 * Trimming comes before the required check, so a value of three spaces counts as empty and is
 * refused.
 */
const filled = string().trim().required('common.emptyfield.error');
const selectInvoicePreferencesSchema = object({ email: filled, city: filled, district: filled, adress: filled });

export type InvoiceValues = InferType<typeof selectInvoicePreferencesSchema>;

const ADDRESS_FIELD: FormFieldDescriptor = {
  name: 'adress',
  label: 'settings.invoicesettings.invoicepreferences.address',
  multiline: true,
  format: 'formatAddress',
};

const showAddressSaved = () =>
  showChangeSaved('settings.invoicesettings.invoicepreferences.explanation.1', {
    title: 'settings.invoicesettings.invoicepreferences.explanation.2',
    secondaryButton: null,
  });

export function useInvoiceForm({ profile, saved, cities }: InvoiceOpening) {
  // Without a profile value this is an empty string, which the schema refuses, so nothing is sent
  // without an address.
  const email = profile.value?.email ?? '';
  const form = useFormHandler<InvoiceValues>({
    validationSchema: selectInvoicePreferencesSchema,
    defaultValues: { email: '', city: '', district: '', adress: saved.address },
  });
  const { fields, districts } = useAddressFields(form, cities, saved);
  const save = useWrite(invoiceService.endpoints.saveInvoicePreferences, isAccepted);

  // Translates the form's names into those of the request; city and district go out as ilKodu and
  // ilceKodu.
  const handleSaveInvoicePreferences = ({ email: eposta, city, district, adress }: InvoiceValues) =>
    save.send({ eposta, ilKodu: city, ilceKodu: district, adres: adress }, { onSuccess: showAddressSaved });

  /** The e-mail address is changed on a page of its own, also while this form is half filled. */
  function submit() {
    // Must come before handleSubmit, which validates what the form holds: the e-mail starts as an
    // empty string and has no field in this list, so without this line the check would fail.
    form.setValue('email', email);
    return form.handleSubmit(handleSaveInvoicePreferences)();
  }

  return {
    form,
    email,
    fields: [...fields, ADDRESS_FIELD],
    districts,
    submit,
  };
}
