import { UnreadSection } from '@/components/ReadState/UnreadSection';
import type { Read } from '@/components/screenHooks/useRead';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { MY_PACKAGES_FAILED } from '../packageTexts';

/** A packages section whose load has failed: offers in its place would say that the member owns none. */
export function UnreadPackages({ read }: { read: Read<unknown> }) {
  const { t } = useAppTranslation();

  return (
    <UnreadSection
      testID="alert-message"
      title={t('common.packages')}
      read={read}
      texts={{ failed: MY_PACKAGES_FAILED }}
    />
  );
}
