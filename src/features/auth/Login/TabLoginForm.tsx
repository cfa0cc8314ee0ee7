import { Keyboard, View } from 'react-native';

import { ErrorLine } from '@/components/AlertMessage/ErrorLine';
import { useSheet } from '@/components/BottomSheet/useSheet';
import { Form } from '@/components/Form/Form';
import { Gap } from '@/components/Gap/Gap';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { LoginType } from '@/store/authSection';

import { PhoneUpdateSheet } from '../parts/PhoneUpdateSheet';
import { TextLink } from '../parts/TextLink';
import { LoginButton } from './LoginButton';
import { loginConfigs } from './loginConfigs';
import { LoginHelpCenterSheet } from './LoginHelpCenterSheet';
import { LoginIDs } from './LoginIDs';
import { loginStyle } from './loginStyle';
import { TextCaptcha } from './TextCaptcha';
import { useTabLoginForm } from './useTabLoginForm';

/** The login of a person or of a company on a device that belongs to nobody yet. */
export function TabLoginForm({ loginType }: { loginType: LoginType }) {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(loginStyle);
  const helpCenter = useSheet();
  const { form, login, phoneSheet, submit, refreshCaptcha, register, recoverPassword } = useTabLoginForm(loginType);
  const { description, fields, userType, forgotPasswordId } = loginConfigs[loginType];
  const captchaImage = login.captchaData?.captchaByteDataStr;

  function openHelpCenter() {
    Keyboard.dismiss();
    helpCenter.open();
  }

  return (
    <View style={styles.content}>
      <Text variant="md" color="body500" customStyle={styles.description} {...LoginIDs.description}>
        {t(description)}
      </Text>
      <ErrorLine />
      <Gap size={20} />
      <Form fields={fields} methods={form} screen={ScreenNames.Login} />
      <View style={styles.links}>
        <TextLink title={t('login.forgotpassword.link')} onPress={recoverPassword} {...forgotPasswordId} />
        <TextLink title={t('common.helpcenter')} onPress={openHelpCenter} />
      </View>
      {captchaImage && <TextCaptcha form={form} image={captchaImage} onRefresh={refreshCaptcha} />}

      <PageFooter variant="inline">
        <LoginButton isBusy={login.isBusy} onPress={submit} />
        <View style={styles.register}>
          <Text color="body500" {...LoginIDs.registerTitle}>
            {t('login.explanation.2')}
          </Text>
          <TextLink title={t('login.register.link')} onPress={register} {...LoginIDs.registerButton} />
        </View>
      </PageFooter>

      <LoginHelpCenterSheet sheet={helpCenter} memberType={userType} />
      <PhoneUpdateSheet
        sheet={phoneSheet}
        message={login.modalErrorMessage}
        flowType="login"
        snapPoints={loginType === LoginType.Commercial ? ['50%'] : undefined}
      />
    </View>
  );
}
