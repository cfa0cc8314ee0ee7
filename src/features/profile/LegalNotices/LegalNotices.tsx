/*
 * Shows the legal notice from the app's content as one text on a profile page. A missing
 * description becomes an empty string, so the line break replacement has a string to work on.
 */
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ProfilePage } from '../parts/ProfilePage';

export function LegalNotices() {
  const { c } = useAppTranslation();
  const { fontScale } = useResponsive();
  // The content writes a line break as a backslash and an "n".
  const text = (c('aboutapplication.legalnotices.title').desc ?? '').replaceAll('\\n', '\n');

  return (
    <ProfilePage>
      <Text font="DMSansMedium" style={{ lineHeight: fontScale(21) }}>
        {text}
      </Text>
    </ProfilePage>
  );
}
