/*
 * Draws the password login for the device's owner: greeting, password field, text captcha when
 * there is one, shortcuts and login button, with four sheets alongside. State and actions come
 * from `useActiveUserLoginForm`, and this component adds just the help centre's sheet. A refusal
 * in the login state fills the error sheet and hides the error line, so one fault is not told
 * twice. What the member chooses in a sheet goes back to the hook's actions.
 */
import { Keyboard, Image, ScrollView, View } from 'react-native';

import { ErrorLine } from '@/components/AlertMessage/ErrorLine';
import { useSheet } from '@/components/BottomSheet/useSheet';
import { Form } from '@/components/Form/Form';
import { Icon } from '@/components/Icon/Icon';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { ScreenNames } from '@/navigation/screenNames';
import { jpegUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { LoginType } from '@/store/authSection';

import { activeUserLoginFields } from '../forms/fields';
import { ForgetOwnerSheet } from '../parts/ForgetOwnerSheet';
import { PhoneUpdateSheet } from '../parts/PhoneUpdateSheet';
import type { DeviceOwner } from '../secureSdkSection';
import { activeUserLoginFormStyle } from './activeUserLoginFormStyle';
import { LoginButton } from './LoginButton';
import { loginConfigs } from './loginConfigs';
import { LoginHelpCenterSheet } from './LoginHelpCenterSheet';
import { TextCaptcha } from './TextCaptcha';
import { useActiveUserLoginForm, type ActiveUserLoginProps } from './useActiveUserLoginForm';

/** The login on a device that is bound to its member: the password alone. */
export function ActiveUserLoginForm(props: ActiveUserLoginProps) {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(activeUserLoginFormStyle);
  const helpCenter = useSheet();
  // The sheets are taken out by name for the components below; the remaining callbacks stay
  // together in `actions`.
  const { owner, form, login, errorSheet, phoneSheet, forgetMeSheet, ...actions } = useActiveUserLoginForm(props);
  // The error sheet is mounted even when nothing has been refused, which is why its title and
  // message are read with `?.` further down.
  const refusal = login.activeUserErrorFeatures;
  // The picture itself decides whether the captcha field appears; there is no separate flag to
  // keep in step with it.
  const captchaImage = login.captchaData?.captchaByteDataStr;

  // The keyboard goes first, since it would otherwise take the room at the bottom where the sheet
  // opens.
  function openHelpCenter() {
    Keyboard.dismiss();
    helpCenter.open();
  }

  // `keyboardShouldPersistTaps="handled"` lets a chip receive the first tap while the keyboard is
  // up; without it that tap would just close the keyboard. In the forget sheet, closing and
  // keeping share one action, so dismissing it counts as a decision to keep the owner. The error
  // sheet likewise uses `closeError` for its button and for being dismissed.
  return (
    <View style={styles.content}>
      <Greeting owner={owner} />
      <Text font="DMSansMedium" color="body500" customStyle={styles.passwordLabel}>
        Şifre
      </Text>
      <Form fields={activeUserLoginFields} methods={form} screen={ScreenNames.Login} />
      {/* For what the error sheet does not tell: a missing captcha answer, a server that failed. */}
      {!refusal && <ErrorLine />}
      {captchaImage && <TextCaptcha form={form} image={captchaImage} onRefresh={actions.refreshCaptcha} />}

      <PageFooter variant="inline">
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.chips}
        >
          <Chip title={t('login.forgotpassword.link')} onPress={actions.recoverPassword} />
          <Chip title={t('common.helpcenter')} onPress={openHelpCenter} />
        </ScrollView>
        <LoginButton isBusy={login.isBusy} onPress={actions.submit} />
      </PageFooter>

      <LoginHelpCenterSheet
        sheet={helpCenter}
        memberType={loginConfigs[props.ownerType].userType}
        showForgotMe
        onPressForgetMe={actions.askToForget}
      />
      <ForgetOwnerSheet
        sheet={forgetMeSheet}
        onForget={actions.forget}
        onKeep={actions.keepOwner}
        onClose={actions.keepOwner}
        disableSessionControl
      />
      <NoticeSheet
        sheet={errorSheet}
        snapPoints={['55%']}
        onClose={actions.closeError}
        disableSessionControl
        title={refusal?.title}
        subTitle={refusal?.message}
        buttonTitle="Tekrar Dene"
        onPress={actions.closeError}
        textButtonTitle={t('login.forgotpassword.link')}
        textButtonOnPress={() => {
          // The refusal is closed before the recovery starts, so the sheet is not left open when
          // the member moves on.
          actions.closeError();
          actions.recoverPassword();
        }}
      />
      <PhoneUpdateSheet sheet={phoneSheet} message={login.modalErrorMessage} flowType="login" />
    </View>
  );
}

/**
 * Greets the owner with a picture or icon, a line above the name, and the name. The organisation's
 * name is cut to two letters and five stars whatever its length, so "Yılmaz A.Ş." reads "Yı*****"
 * and tells nothing of how long it is. The presence of `orgName` decides this, not the owner's
 * type; without one the greeting word stands there.
 */
function Greeting({ owner: { profilePicture, ownerType, orgName, displayName } }: { owner: DeviceOwner }) {
  const styles = useThemedStyle(activeUserLoginFormStyle);
  // Matters only when there is no picture: a commercial owner gets the commercial icon, and an
  // owner of another type the personal one.
  const isCommercial = ownerType === LoginType.Commercial;
  return (
    <>
      <View style={styles.avatar}>
        {profilePicture ? (
          <Image source={{ uri: jpegUri(profilePicture) }} style={styles.photo} />
        ) : isCommercial ? (
          <Icon name="commercialProfile" size={80} />
        ) : (
          <Icon name="profile" size={32} tintColor="accentText" />
        )}
      </View>
      <Text variant="md" color="body500">
        {orgName ? `${orgName.slice(0, 2)}*****` : 'Merhaba,'}
      </Text>
      <Text font="SpaceGroteskSemiBold" variant="xl">
        {displayName}
      </Text>
    </>
  );
}

/**
 * Takes a finished text, so translating stays with the caller.
 */
function Chip({ title, onPress }: { title: string; onPress: () => void }) {
  const styles = useThemedStyle(activeUserLoginFormStyle);
  return (
    <TouchableOpacity onPress={onPress} style={styles.chip}>
      <Text font="DMSansMedium">{title}</Text>
    </TouchableOpacity>
  );
}
