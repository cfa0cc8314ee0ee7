/*
 * Joins the contact form, the member's profile and the sending. A guest's letter goes out with the
 * values of the fields; for a member, who sees no such fields, send fills in name, number and
 * address from the store and the profile. A member without an address gets an error in the store
 * and nothing is sent.
 */
import { useFormHandler } from '@/components/Form/useFormHandler';
import { t } from '@/services/translations/i18n';
import { setError } from '@/store/errorSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { useUserProfile } from '../useUserProfile';
import { useSendContactMail } from './useSendContactMail';
import { writeToUsFields, writeToUsSchema, type WriteToUsValues } from './writeToUsForm';

export function useWriteToUs() {
  const { dispatch, getState } = useAppStore();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const profile = useUserProfile();
  const { sendMail, isSubmitting } = useSendContactMail();
  const form = useFormHandler<WriteToUsValues>({
    validationSchema: writeToUsSchema(isAuthenticated),
    defaultValues: { nameSurname: '', tckn: '', eposta: '', description: '' },
    mode: 'onBlur',
  });

  function send(values: WriteToUsValues) {
    const emptyForm = () => form.reset();
    if (!isAuthenticated) return sendMail(values, emptyForm);

    const eposta = profile.lastValue?.email;
    if (!eposta) return dispatch(setError(t('common.unverifiedemail')));
    // Read at the moment of sending, so the page need not render again for changes in these
    // values.
    const { loginResponse, accountInfo } = getState().auth;
    const member = { nameSurname: loginResponse?.nameSurname ?? '', tckn: accountInfo.tckn ?? '', eposta };
    // member must come last: values still holds the empty strings of the fields that a member does
    // not see.
    return sendMail({ ...values, ...member }, emptyForm);
  }

  return {
    /** A member's letter cannot be sent without the address that the answer goes to. Once begun, it stays. */
    unreadProfile: isAuthenticated && !profile.lastValue ? profile : undefined,
    form,
    fields: writeToUsFields(isAuthenticated),
    isSubmitting,
    submit: () => form.handleSubmit(send)(),
  };
}
