/*
 * Shows four fields of the member's profile. Until the read is ready, UnreadPage stands in and
 * gets the whole read result, so profile.value is used after the kind check has proved it is
 * there.
 */
import { ScreenNames } from '@/navigation/screenNames';

import { ProfileFields } from '../parts/ProfileFields';
import { ProfilePage } from '../parts/ProfilePage';
import { UnreadPage } from '../parts/UnreadPage';
import { useUserProfile } from '../useUserProfile';

export function UserInfo() {
  const profile = useUserProfile();
  if (profile.kind !== 'ready') return <UnreadPage read={profile} />;

  return (
    <ProfilePage>
      <ProfileFields
        screen={ScreenNames.UserInfo}
        profile={profile.value}
        names={['nameSurname', 'tckn', 'memberType', 'membershipDate']}
      />
    </ProfilePage>
  );
}
