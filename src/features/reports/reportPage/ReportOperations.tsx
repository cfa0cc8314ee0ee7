/*
 * Draws a row that opens a sheet, and in the sheet a button that leads to the approvals of report
 * sharing. One sheet control ties them together: the row opens the sheet, and the button closes it
 * before it navigates. The row and the sheet's heading show the same text.
 */
import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useSheet } from '@/components/BottomSheet/useSheet';
import { CheckRowButton } from '@/components/CheckRowButton/CheckRowButton';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ReportRow } from './ReportRow';

interface ReportOperationsProps {
  /**
   * The record is partial and may be missing altogether. Each part spreads its own entry, and
   * spreading undefined adds no props, so a page names only the parts it needs.
   */
  ids?: Partial<Record<'row' | 'sheet' | 'title' | 'approvals', ElementIdProps>>;
}

/** The row of what can be done about a person's reports, with its sheet. */
export function ReportOperations({ ids }: ReportOperationsProps) {
  const { spacing } = useResponsive();
  const { t } = useAppTranslation();
  const sheet = useSheet();

  // Navigating does not touch the sheet's own state, so the sheet is told to close first;
  // otherwise it could still be open when this page is shown again.
  function openApprovals() {
    sheet.close();
    navigate(ScreenNames.ReportSharingApprovals);
  }

  return (
    <>
      <ReportRow text={t('common.reporttransactions')} onPress={() => sheet.open()} {...ids?.row} />
      <CommonBottomSheetModal sheet={sheet} snapPoints={['50%']} {...ids?.sheet}>
        <View style={{ gap: spacing(20), paddingHorizontal: spacing(16) }}>
          <Text role="heading" font="SpaceGroteskSemiBold" variant="xl" align="center" {...ids?.title}>
            {t('common.reporttransactions')}
          </Text>
          <CheckRowButton
            text={t('settings.reportsharingapprovals.title')}
            onPress={openApprovals}
            {...ids?.approvals}
          />
        </View>
      </CommonBottomSheetModal>
    </>
  );
}
