/*
 * Shows the profile of a company member in two groups, the company and its representative. Both
 * groups draw on the same profile read and pick their rows by field name, in the order given.
 */
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ProfileFields } from '../parts/ProfileFields';
import { PageHeading, ProfilePage } from '../parts/ProfilePage';
import { UnreadPage } from '../parts/UnreadPage';
import { useUserProfile } from '../useUserProfile';

const screen = ScreenNames.OrganizationInfo;

export function OrganizationInfo() {
  const { t } = useAppTranslation();
  const read = useUserProfile();
  // Chooses the page: with a value the fields are shown, without one the whole read goes to
  // UnreadPage, which needs its state as well. The screen wrapper surrounds both cases.
  const profile = read.value;

  return (
    <ScreenWrapper screenName={screen}>
      {profile ? (
        <ProfilePage>
          <PageHeading>{t('corporateinformation.companyinformation.subtitle')}</PageHeading>
          <ProfileFields {...{ screen, profile }} names={['vkn', 'orgName', 'memberType', 'membershipDate']} />
          <PageHeading>{t('corporateinformation.companyrepresentative.subtitle')}</PageHeading>
          <ProfileFields {...{ screen, profile }} names={['nameSurname', 'tckn']} />
        </ProfilePage>
      ) : (
        <UnreadPage read={read} />
      )}
    </ScreenWrapper>
  );
}
