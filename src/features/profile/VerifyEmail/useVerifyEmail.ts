/*
 * Holds the form of the e-mail page and saves the address. submit validates first, then
 * handleVerifyEmail either stops an unchanged verified address or sends what was typed. Success
 * resets navigation to the result screen; failure puts a text in error for the page to show.
 */
import { useState } from 'react';
import { object, string } from 'yup';

import { useFormHandler } from '@/components/Form/useFormHandler';
import { useWrite } from '@/components/screenHooks/useWrite';
import { clearLeftovers, reset } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { serializedRtkError } from '@/services/api/serializedRtkError';
import { t } from '@/services/translations/i18n';

import type { VerifyEmailParams } from '../profileRoutes';
import { profileService } from '../profileService';
import { ESaveMailReasonCode } from '../profileTypes';
import { backToProfile } from '../showChangeSaved';

/** The server judges the address. */
const verifyEmailSchema = object({ email: string().required('common.emptyfield.error') });

/** The pages below would show the old address, so none of them stays. */
function showMailSent() {
  clearLeftovers();
  reset(ScreenNames.ResultScreen, {
    status: 'success',
    description: t('common.verifyemailtransactioncompletedmessage'),
    mainButton: { label: t('common.profile.button'), onPress: backToProfile },
  });
}

/**
 * The given address is filled in when isEmailVerified came with it, even as false; an address that
 * comes alone is dropped.
 */
export function useVerifyEmail({ email: given = '', isEmailVerified }: VerifyEmailParams) {
  // A link must not put a stranger's address one press away from being the member's.
  const openingEmail = isEmailVerified === undefined ? '' : given;
  const form = useFormHandler({ validationSchema: verifyEmailSchema, defaultValues: { email: openingEmail } });
  const save = useWrite(profileService.endpoints.saveEmail, 'errorCode');
  const [error, setError] = useState('');

  async function handleVerifyEmail({ email }: { email: string }) {
    const isUnchanged = isEmailVerified && email === openingEmail;
    // Also clears the text of an earlier try, so that no old refusal stands beside a new attempt.
    setError(isUnchanged ? 'Lütfen güncellemek istediğiniz e-posta adresinizi giriniz' : '');
    if (isUnchanged) return;

    await save.send(
      { email, reasonCode: ESaveMailReasonCode.MUSTERI_GUNCELLEME },
      {
        onSuccess: showMailSent,
        // The server's own words come first, then the text of the request's error, then
        // failure.message; || passes over empty strings too.
        onFailure: failure =>
          setError(failure.reply?.errorMessage || serializedRtkError(failure.error) || failure.message),
      },
    );
  }

  return { form, error, submit: () => form.handleSubmit(handleVerifyEmail)() };
}
