import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useSheet } from '@/components/BottomSheet/useSheet';
import { CheckRowButton } from '@/components/CheckRowButton/CheckRowButton';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import { ReportRow } from './ReportRow';

const TITLE = 'Rapor İşlemleri';

/** The row of what can be done about a person's reports, with its sheet. */
export function ReportOperations({ ids }: { ids?: Record<'row' | 'sheet' | 'approvals', ElementIdProps> }) {
  const { spacing } = useResponsive();
  const sheet = useSheet();

  function openApprovals() {
    sheet.close();
    navigate(ScreenNames.ReportSharingApprovals);
  }

  return (
    <>
      <ReportRow text={TITLE} onPress={() => sheet.open()} {...ids?.row} />
      <CommonBottomSheetModal sheet={sheet} snapPoints={['50%']} {...ids?.sheet}>
        <View style={{ gap: spacing(20), paddingHorizontal: spacing(16) }}>
          <Text role="heading" font="SpaceGroteskSemiBold" variant="xl" align="center">
            {TITLE}
          </Text>
          <CheckRowButton text="Rapor Paylaşım Onayları" onPress={openApprovals} {...ids?.approvals} />
        </View>
      </CommonBottomSheetModal>
    </>
  );
}
