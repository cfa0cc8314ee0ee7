/*
 * Asks whether to save changed settings before leaving, as a `NoticeSheet` with two buttons.
 * `staysOpen` is not passed, so either button first closes the sheet and then runs its handler:
 * `onSave`, or `goBack` without saving.
 */
import { goBack } from '@/navigation/navigationService';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { SheetControl } from '../BottomSheet/useSheet';
import { NoticeSheet } from './NoticeSheet';

/** What a back rule opens over settings that were changed: save them, or leave without. */
export function UnsavedChangesSheet({ sheet, onSave }: { sheet: SheetControl; onSave: () => unknown }) {
  const { t, c } = useAppTranslation();

  // Title and subtitle share one translation key; the subtitle is its `desc` part.
  return (
    <NoticeSheet
      sheet={sheet}
      title={t('financialnotificationsettings.notsaved.error')}
      subTitle={c('financialnotificationsettings.notsaved.error').desc}
      buttonTitle={t('common.save.button')}
      onPress={onSave}
      commits
      textButtonTitle={t('common.exitwithoutsaving.link')}
      textButtonOnPress={goBack}
    />
  );
}
