import { Image, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { comingSoonPageContent } from '@/features/auth/comingSoonPageContent';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { jpegUri } from '@/services/pictureUris';
import { useAppSelector } from '@/store/hooks';

import { ProfileIDs } from './ProfileIDs';
import { profileStyle } from './profileStyle';

// The photo cannot be changed in the application yet.
const changePhoto = () => navigate(ScreenNames.GenericSuccess, comingSoonPageContent());

/** The member's photo. On a bound device the owner's shows also while nobody is logged in. */
export function ProfileAvatar({ isAuthenticated }: { isAuthenticated: boolean }) {
  const styles = useThemedStyle(profileStyle);
  const profilePhoto = useAppSelector(state => state.auth.profilePhoto);
  const ownerPicture = useAppSelector(state => state.secureSdk.deviceOwner.profilePicture);
  const photo = profilePhoto || ownerPicture;

  return (
    <TouchableOpacity
      {...ProfileIDs.profilePhoto}
      disabled={!isAuthenticated}
      onPress={changePhoto}
      style={styles.avatar}
    >
      {photo ? <Image source={{ uri: jpegUri(photo) }} style={styles.photo} /> : null}
      {(isAuthenticated || !ownerPicture) && (
        <View style={[styles.badge, Boolean(profilePhoto) && styles.cornerBadge]}>
          <Icon name={isAuthenticated ? 'camera' : 'profile'} size={profilePhoto ? 24 : 32} tintColor="secondaryText" />
        </View>
      )}
    </TouchableOpacity>
  );
}
