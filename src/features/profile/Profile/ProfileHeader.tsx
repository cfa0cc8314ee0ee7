/*
 * Draws the top of the profile page on a gradient picture: title, avatar, greeting, then either
 * the member's name or two buttons for a guest. The caller picks the branch through
 * isAuthenticated, while the name comes straight from the store. Login is reached from here by
 * navigation; registering and changing the photo go back to the caller, which may have to check
 * something first.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/Button/Button';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { ProfileAvatar } from './ProfileAvatar';
import { ProfileIDs } from './ProfileIDs';
import { profileStyle } from './profileStyle';

interface ProfileHeaderProps {
  isAuthenticated: boolean;
  /**
   * A callback and not a navigation as for login, since useProfile's register first looks whether
   * the device has an owner.
   */
  onRegister: () => void;
  onChangePhoto: () => void;
}

/** Greets a member by name, and shows a guest the two ways in. */
export function ProfileHeader({ isAuthenticated, onRegister, onChangePhoto }: ProfileHeaderProps) {
  const styles = useThemedStyle(profileStyle);
  const { t } = useAppTranslation();
  // The inset goes into the picture's padding, so the gradient fills the strip under the status
  // bar while the content stays below it.
  const { top } = useSafeAreaInsets();
  // The comma after the greeting hangs on this value and not on isAuthenticated: a member with an
  // empty name reads the greeting without a comma.
  const nameSurname = useAppSelector(state => state.auth.accountInfo.nameSurname);

  return (
    <Picture name="blueGradient" style={[styles.header, { paddingTop: top }]}>
      <View {...ProfileIDs.profileInfoContainer} style={styles.info}>
        <Text {...ProfileIDs.title} role="heading" font="SpaceGroteskSemiBold" variant="lg" color="secondaryText">
          {t('profile.title')}
        </Text>
        <ProfileAvatar isAuthenticated={isAuthenticated} onPress={onChangePhoto} />
        <Text {...ProfileIDs.hello} font="DMSansMedium" variant="lg" color="secondaryText">
          {t('homepage.hello.explanation') + (nameSurname ? ',' : '')}
        </Text>
        {isAuthenticated ? (
          <Text {...ProfileIDs.userName} font="SpaceGroteskSemiBold" variant="xxl" color="secondaryText" align="center">
            {nameSurname}
          </Text>
        ) : (
          <View style={styles.buttons}>
            <Button
              {...ProfileIDs.toLogin}
              variant="inverse"
              title={t('common.login.button')}
              onPress={() => navigate(ScreenNames.Login)}
              customStyle={styles.button}
            />
            <Button
              {...ProfileIDs.toRegister}
              variant="inverseOutline"
              title={t('common.register.button')}
              onPress={onRegister}
              customStyle={styles.button}
            />
          </View>
        )}
      </View>
    </Picture>
  );
}
