/*
 * Lays out the profile tab: the header, the menu rows and the three sheets that can open over
 * them. useProfile supplies the sheet controls, the menu options and the handlers, and this
 * component joins them to the parts. A press on a row passes the option's action to one shared
 * handler, which may lead to another screen or to a sheet such as the one for logging out.
 */
import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ForgetOwnerSheet } from '@/features/auth/parts/ForgetOwnerSheet';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ProfileRowCard } from '../parts/ProfileRowCard';
import { PhotoSelectModal } from '../PhotoSelectModal/PhotoSelectModal';
import { ProfileHeader } from './ProfileHeader';
import { ProfileIDs } from './ProfileIDs';
import { profileStyle } from './profileStyle';
import { useProfile } from './useProfile';

export function Profile() {
  const styles = useThemedStyle(profileStyle);
  const { t } = useAppTranslation();
  // The light status bar is asked for just while the screen has focus, so a Profile that stays
  // mounted behind another screen does not impose its style there.
  const isFocused = useIsFocused();
  // What is not named here is gathered in actions, so a new handler from useProfile is available
  // without a change to this line.
  const { frame, photoSheet, logoutSheet, forgetDeviceSheet, isAuthenticated, options, ...actions } = useProfile();

  // The options' test IDs also serve as React keys, so they must differ within one menu. Logging
  // out waits for the button of its sheet, and keeping the device's owner merely closes the sheet
  // that asks.
  return (
    <ScreenWrapper
      ref={frame}
      screenName={ScreenNames.Profile}
      statusBarStyle={isFocused ? 'light-content' : undefined}
    >
      <ProfileHeader
        isAuthenticated={isAuthenticated}
        onRegister={actions.register}
        onChangePhoto={actions.changePhoto}
      />
      <View {...ProfileIDs.rowCardContainer} style={styles.menu}>
        {options.map(option => (
          <ProfileRowCard key={option.testID} {...option} onPress={() => actions.optionAction(option.action)} />
        ))}
      </View>

      <PhotoSelectModal sheet={photoSheet} {...ProfileIDs.selectPhoto} />

      <NoticeSheet
        sheet={logoutSheet}
        {...ProfileIDs.logoutSheet}
        iconName="infoMessageWhite"
        backgroundColor="primary"
        title={t('profile.explanation.2')}
        subTitle={t('profile.explanation.1')}
        buttonTitle={t('profile.safeexit.button')}
        onPress={actions.confirmLogout}
        textButtonTitle={t('common.cancel.button')}
      />

      <ForgetOwnerSheet sheet={forgetDeviceSheet} onForget={actions.forgetDevice} onKeep={forgetDeviceSheet.close} />
    </ScreenWrapper>
  );
}
