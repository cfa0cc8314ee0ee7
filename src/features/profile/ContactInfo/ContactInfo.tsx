/*
 * Shows the member's phone number and email address from the profile. A press on the phone field
 * opens the form for changing the number, while the email field gets the verification state to
 * work with.
 */
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ContactField } from '../parts/ContactField';
import { EmailField } from '../parts/EmailField';
import { ProfilePage } from '../parts/ProfilePage';
import { UnreadPage } from '../parts/UnreadPage';
import { useUserActivate } from '../useUserActivate';
import { useUserProfile } from '../useUserProfile';

export function ContactInfo() {
  const { t } = useAppTranslation();
  const profile = useUserProfile();
  const verification = useUserActivate();
  // Both hooks have run by now, so returning early is allowed. Past this line the profile has a
  // value.
  if (profile.kind !== 'ready') return <UnreadPage read={profile} />;
  const { cellPhone, email } = profile.value;

  return (
    <ProfilePage>
      <ContactField
        name="cellphone"
        label={t('common.cellphone')}
        value={cellPhone}
        onPress={() => navigate(ScreenNames.UpdatePhoneNumberFormStep)}
      />
      <EmailField label={t('personalinformation.verifyemail.email')} {...{ email, verification }} />
    </ProfilePage>
  );
}
