import { View } from 'react-native';

import { ReadState } from '@/components/ReadState/ReadState';
import type { Read } from '@/components/screenHooks/useRead';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { useResponsive } from '@/components/theme/useResponsive';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { MY_PACKAGES_FAILED } from '../packageTexts';

/** A packages section whose load has failed: offers in its place would say that the member owns none. */
export function UnreadPackages({ read }: { read: Read<unknown> }) {
  const { t } = useAppTranslation();
  const { spacing } = useResponsive();

  return (
    <View testID="alert-message" style={{ gap: spacing(16) }}>
      <SectionHeader title={t('common.packages')} />
      <ReadState read={read} texts={{ failed: MY_PACKAGES_FAILED }} compact />
    </View>
  );
}
