/*
 * Shows the e-mail address and billing address used for invoices, and saves them together. The
 * outer component asks for an opening and shows the unread page until there is one; the form
 * component is mounted after that, so its first values can come straight from the opening. From
 * then on useInvoiceForm holds the values, while the save button, which stands outside Form,
 * reaches them through submit.
 */
import { useFormState } from 'react-hook-form';
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { Form } from '@/components/Form/Form';
import { Gap } from '@/components/Gap/Gap';
import { ReadState } from '@/components/ReadState/ReadState';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { EmailField } from '../parts/EmailField';
import { FormPage } from '../parts/FormPage';
import { PageHeading, PageIntro } from '../parts/ProfilePage';
import { UnreadPage } from '../parts/UnreadPage';
import { useInvoiceForm } from './useInvoiceForm';
import { useInvoicePreferences, type InvoiceOpening } from './useInvoicePreferences';

const screen = ScreenNames.InvoicePreferences;

const IDs = {
  main: ElementIDs.container(screen, 'selectInvoiceAdressFormStep_mainContainer'),
  form: ElementIDs.container(screen, 'selectInvoiceAdressFormStep_form'),
  save: ElementIDs.button(screen, 'selectInvoiceAdressFormStep_continueButton'),
};

export function InvoicePreferences() {
  const { opening, unread } = useInvoicePreferences();
  // The opening outlasts a failed second read of the profile, so this branch does not flip back
  // and unmount a form that is being filled in.
  return opening ? <InvoiceForm opening={opening} /> : <UnreadPage read={unread} />;
}

function InvoiceForm({ opening }: { opening: InvoiceOpening }) {
  const { t } = useAppTranslation();
  const { form, email, fields, districts, submit } = useInvoiceForm(opening);
  // Subscribes to the state of the e-mail field. Its message is shown just while the address is
  // empty, so an old "required" error goes away as soon as an address arrives from its own page,
  // before the form is validated again.
  const { errors } = useFormState({ control: form.control, name: 'email' });
  // The opening can rest on an earlier profile value, so the profile may be unready here. Its own
  // read state then takes the place of the verification state in EmailField.
  const { profile, verification } = opening;

  return (
    <FormPage
      intro={<PageIntro>{t('settings.invoicesettings.invoicepreferences.explanation.1')}</PageIntro>}
      button={<Button {...IDs.save} title={t('common.save.button')} onPress={submit} />}
    >
      <EmailField
        label={t('common.email')}
        email={email}
        verification={profile.kind === 'ready' ? verification : profile}
        errorMessage={email ? undefined : errors.email?.message}
      />
      <Gap size={16} />
      <PageHeading>{t('settings.invoicesettings.invoicepreferences.billingaddress')}</PageHeading>
      <Gap size={16} />
      <View {...IDs.main}>
        <View {...IDs.form}>
          <Form methods={form} fields={fields} screen={screen} />
        </View>
        {districts.kind !== 'idle' && <ReadState read={districts} texts={{ refused: t('read.failed') }} compact />}
      </View>
    </FormPage>
  );
}
