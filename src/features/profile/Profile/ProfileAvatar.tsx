/*
 * Draws the round photo button of the profile header from two stored pictures, the member's own
 * and that of the device's owner. The button can be pressed only while somebody is logged in.
 */
import { Image, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { jpegUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { ProfileIDs } from './ProfileIDs';
import { profileStyle } from './profileStyle';

interface ProfileAvatarProps {
  isAuthenticated: boolean;
  onPress: () => void;
}

/** The member's photo. On a bound device the owner's shows also while nobody is logged in. */
export function ProfileAvatar({ isAuthenticated, onPress }: ProfileAvatarProps) {
  const styles = useThemedStyle(profileStyle);
  const { t } = useAppTranslation();
  const profilePhoto = useAppSelector(state => state.auth.profilePhoto);
  const ownerPicture = useAppSelector(state => state.secureSdk.deviceOwner.profilePicture);
  // The member's own photo goes first. An empty string counts as no photo, so the owner's picture
  // is used then too.
  const photo = profilePhoto || ownerPicture;

  // A guest who sees the owner's picture gets no badge. Otherwise the icon is a camera for a
  // member and a profile figure for a guest: with a stored profile photo it has size 24 and the
  // corner style, without one it has size 32.
  return (
    <TouchableOpacity
      {...ProfileIDs.profilePhoto}
      aria-label={t('profile.photo.change')}
      disabled={!isAuthenticated}
      onPress={onPress}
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
