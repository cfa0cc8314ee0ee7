import { useEffect } from 'react';

import type { SelectOption } from '@/components/Form/SelectOption';
import { selectOptionsOf } from '@/components/Form/selectOptionsOf';
import { useChangePasswordMutation } from '@/features/auth/authService';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { encryptPassword } from '@/features/auth/encryption/encryptValue';
import { resetPasswordWithPeriodFields } from '@/features/auth/forms/fields';
import { ResetPasswordWithPeriodSchema } from '@/features/auth/forms/schemas';
import { USUAL_PERIOD_MONTHS, useResetPassword } from '@/features/registration/password/useResetPassword';
import { navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isSuccess } from '@/services/api/envelope';
import { metadataRequest, useFetchOnboardingDataMutation } from '@/services/onboardingService';
import { t } from '@/services/translations/i18n';
import { clearError } from '@/store/errorSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { useNewPasswordForm, type NewPasswordValues } from '../useNewPasswordForm';

const BUILT_IN_PERIODS = [3, 6, 12].map(months => ({ key: months, value: `${months} Ay` }));

function usePasswordPeriods(): SelectOption[] {
  const [fetchMetadata, { data }] = useFetchOnboardingDataMutation();
  useEffect(() => void fetchMetadata(metadataRequest('PW_PERIOD_LIST')), [fetchMetadata]);
  const periods = selectOptionsOf(data?.pwPeriodList, ({ label, value }) => ({ key: Number(value), value: label }));
  return periods.length > 0 ? periods : BUILT_IN_PERIODS;
}

const showChangeResult = () =>
  navigate(ScreenNames.GenericSuccess, {
    title: t('common.updatepassword.explanation.2'),
    description: t('common.updatepassword.explanation.3'),
    iconName: 'RoundedCheck',
    primaryButton: { name: t('common.dashboard.button'), onPress: () => resetStackWithTab(ScreenNames.Dashboard) },
    secondaryButton: { name: t('homepage.profile.tab'), onPress: () => resetStackWithTab(ScreenNames.Profile) },
  });

export function useResetPasswordWithPeriod() {
  const dispatch = useAppDispatch();
  const passwordExpired = useAppSelector(state => state.auth.accountInfo.passwordExpired);
  const form = useNewPasswordForm(ResetPasswordWithPeriodSchema, { passwordPeriod: USUAL_PERIOD_MONTHS });
  const pwPeriodList = usePasswordPeriods();
  const [changePassword] = useChangePasswordMutation();
  const { handleNewPassword } = useResetPassword({
    resetForm: () => form.reset(),
    transactionType: TRANSACTIONTYPES.LOGIN,
  });

  async function handleChangePassword({ password, passwordAgain, passwordPeriod }: NewPasswordValues) {
    dispatch(clearError());
    const { data } = await changePassword({
      yeniParola: encryptPassword(password),
      yeniParolaTekrar: encryptPassword(passwordAgain),
      parolaPeriyod: passwordPeriod ?? USUAL_PERIOD_MONTHS,
      islemKodu: TRANSACTIONTYPES.MY_ACCOUNT,
    });
    if (isSuccess(data)) showChangeResult();
    // An accepted password goes too: Back from the result page would find it typed, ready to be revealed.
    if (data) form.reset();
  }

  return {
    form,
    fields: resetPasswordWithPeriodFields({ defaultSelection: USUAL_PERIOD_MONTHS, pwPeriodList }),
    passwordExpired,
    submit: () => form.handleSubmit(passwordExpired ? handleNewPassword : handleChangePassword)(),
  };
}
