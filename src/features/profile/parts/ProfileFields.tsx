/*
 * Draws chosen parts of the member's profile as read-only fields. Each name in `names` picks a
 * label and an id from `FIELDS` and the value from `profile`, so a key of `FIELDS` has to exist in
 * `UserProfile` too.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ShownField } from '@/components/ReadOnlyField/ShownField';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { UserProfile } from '../useUserProfile';

const FIELDS = {
  nameSurname: { label: 'common.fullname', id: 'namesurname' },
  tckn: { label: 'common.userid', id: 'tckn' },
  vkn: { label: 'common.taxuserid', id: 'vnk' },
  orgName: { label: 'common.companyname', id: 'orgName' },
  memberType: { label: 'common.membershiptype', id: 'membertype' },
  membershipDate: { label: 'common.membershipdate', id: 'membershipdate' },
};

interface ProfileFieldsProps {
  screen: string;
  profile: UserProfile;
  names: (keyof typeof FIELDS)[];
}

/**
 * The order of `names` is the order on the page. A name may occur once only, because it is also
 * the React key.
 */
export function ProfileFields({ screen, profile, names }: ProfileFieldsProps) {
  const { t } = useAppTranslation();

  return names.map(name => (
    <ShownField
      key={name}
      {...ElementIDs.input(screen, FIELDS[name].id)}
      label={t(FIELDS[name].label)}
      value={profile[name]}
    />
  ));
}
