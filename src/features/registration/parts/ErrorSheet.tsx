/*
 * Shows a message in a sheet, using the content that the sheet was opened with.
 */
import type { SnapPoint } from '@/components/BottomSheet/snapPoints';
import type { Sheet } from '@/components/BottomSheet/useSheet';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { NoticeSheet, type Notice } from '@/components/NoticeSheet/NoticeSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

export interface ErrorSheetContent extends Notice {
  snapPoints?: SnapPoint[];
}

interface ErrorSheetProps {
  testID: string;
  sheet: Sheet<ErrorSheetContent>;
  buttonIds?: ElementIdProps;
}

/** Says what it was opened with: a warning with "Tamam", unless that says otherwise. */
export function ErrorSheet({ sheet, buttonIds, ...ids }: ErrorSheetProps) {
  const { t } = useAppTranslation();

  // The order counts: sheet.subject comes after buttonTitle, so content with a button title of its
  // own replaces the default. The ids come last, so content cannot replace the testID.
  return (
    <NoticeSheet
      sheet={sheet}
      buttonTitle={t('common.okey.button')}
      ids={{ buttons: buttonIds }}
      {...sheet.subject}
      {...ids}
    />
  );
}
