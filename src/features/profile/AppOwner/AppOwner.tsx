/*
 * Shows the operator's company record as a page of read-only fields. The values come from the
 * app's config through `appOwnerFields`, so there is no request to wait for and no failure to
 * show.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ShownField } from '@/components/ReadOnlyField/ShownField';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ProfilePage } from '../parts/ProfilePage';
import { appOwnerFields } from './appOwnerFields';

export function AppOwner() {
  const { t } = useAppTranslation();

  return (
    <ProfilePage>
      {appOwnerFields.map(({ name, label, value }) => (
        <ShownField key={name} {...ElementIDs.input(ScreenNames.AppOwner, name)} label={t(label)} value={value} />
      ))}
    </ProfilePage>
  );
}
