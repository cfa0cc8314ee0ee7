import type { SelectOption } from '@/components/Form/SelectOption';
import { selectOptionsOf } from '@/components/Form/selectOptionsOf';
import { useRead } from '@/components/screenHooks/useRead';
import { useWrite } from '@/components/screenHooks/useWrite';
import { authService } from '@/features/auth/authService';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { encryptPassword } from '@/features/auth/encryption/encryptValue';
import { resetPasswordWithPeriodFields } from '@/features/auth/forms/fields';
import { ResetPasswordWithPeriodSchema } from '@/features/auth/forms/schemas';
import { USUAL_PERIOD_MONTHS, useResetPassword } from '@/features/registration/password/useResetPassword';
import { navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { metadataRequest, onboardingService, readPasswordPeriods } from '@/services/onboardingService';
import { t } from '@/services/translations/i18n';
import { useAppSelector } from '@/store/hooks';

import { useNewPasswordForm, type NewPasswordValues } from '../useNewPasswordForm';

const BUILT_IN_PERIODS = [3, 6, 12].map(months => ({ key: months, value: `${months} Ay` }));

function usePasswordPeriods(): SelectOption[] {
  const read = useRead(
    onboardingService.endpoints.fetchOnboardingData,
    metadataRequest('PW_PERIOD_LIST'),
    readPasswordPeriods,
  );
  const periods = selectOptionsOf(read.value, period => period);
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
  const passwordExpired = useAppSelector(state => state.auth.accountInfo.passwordExpired);
  const form = useNewPasswordForm(ResetPasswordWithPeriodSchema, { passwordPeriod: USUAL_PERIOD_MONTHS });
  const pwPeriodList = usePasswordPeriods();
  const change = useWrite(authService.endpoints.changePassword);
  const { handleNewPassword } = useResetPassword({
    resetForm: () => form.reset(),
    transactionType: TRANSACTIONTYPES.LOGIN,
  });

  function handleChangePassword({ password, passwordAgain, passwordPeriod }: NewPasswordValues) {
    const request = {
      yeniParola: encryptPassword(password),
      yeniParolaTekrar: encryptPassword(passwordAgain),
      parolaPeriyod: passwordPeriod ?? USUAL_PERIOD_MONTHS,
      islemKodu: TRANSACTIONTYPES.MY_ACCOUNT,
    };
    return change.send(request, {
      onSuccess() {
        showChangeResult();
        // Back from the result page would find the password typed, ready to be revealed.
        form.reset();
      },
      onFailure: ({ reply }) => reply && form.reset(),
    });
  }

  return {
    form,
    fields: resetPasswordWithPeriodFields({ defaultSelection: USUAL_PERIOD_MONTHS, pwPeriodList }),
    passwordExpired,
    submit: () => form.handleSubmit(passwordExpired ? handleNewPassword : handleChangePassword)(),
  };
}
