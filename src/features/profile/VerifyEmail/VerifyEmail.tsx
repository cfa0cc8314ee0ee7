/*
 * Draws the form for an e-mail address, with one field, an alert and a button. useVerifyEmail
 * holds the form and the error; a press runs its submit, and a text that it sets as error appears
 * in the alert under the field.
 */
import { View } from 'react-native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { Form } from '@/components/Form/Form';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ProfilePage } from '../parts/ProfilePage';
import { useVerifyEmail } from './useVerifyEmail';

/**
 * Kept outside the component, so the form gets the same array on each render.
 */
const FIELDS = [{ name: 'email', label: 'personalinformation.verifyemail.email', notCol: true }];
const VERIFY = ElementIDs.button(ScreenNames.VerifyEmail, 'verify');

/**
 * A route without params gives the hook an empty object: the field starts empty and the address
 * does not count as verified.
 */
export function VerifyEmail({ route: { params = {} } }: ScreenProps<'VerifyEmail'>) {
  const { t } = useAppTranslation();
  const { form, error, submit } = useVerifyEmail(params);

  return (
    <ProfilePage style={{ paddingBottom: 0 }}>
      <View>
        <Form methods={form} fields={FIELDS} screen={ScreenNames.VerifyEmail} />
        <AlertMessage visible={error !== ''} text={error} showCloseButton={false} />
      </View>
      <PageFooter variant="inline">
        <Button {...VERIFY} title={t('common.verify.button')} onPress={submit} />
      </PageFooter>
    </ProfilePage>
  );
}
