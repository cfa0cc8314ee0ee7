import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useSheet } from '@/components/BottomSheet/useSheet';
import { CheckRowButton } from '@/components/CheckRowButton/CheckRowButton';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CREDIT_SCORE_DETAIL_STRINGS as STRINGS } from '../creditScoreStrings';
import { creditScoreDetailStyle } from './creditScoreDetailStyle';

/** The report's last two rows, each with its sheet. */
export function InformationRows() {
  const styles = useThemedStyle(creditScoreDetailStyle);
  const { t, c } = useAppTranslation();
  const operationsSheet = useSheet();
  const legalSheet = useSheet();

  function openApprovals() {
    operationsSheet.close();
    navigate(ScreenNames.ReportSharingApprovals);
  }

  return (
    <>
      <CheckRowButton
        text={STRINGS.REPORT_OPERATIONS_TITLE}
        onPress={() => operationsSheet.open()}
        containerStyle={styles.row}
      />
      <CheckRowButton
        text={STRINGS.LEGAL_WARNINGS_TITLE}
        onPress={() => legalSheet.open()}
        containerStyle={styles.row}
      />

      <CommonBottomSheetModal sheet={operationsSheet} snapPoints={['50%']}>
        <View style={styles.sheet}>
          <Text role="heading" font="SpaceGroteskSemiBold" variant="xl" align="center">
            {STRINGS.REPORT_OPERATIONS_TITLE}
          </Text>
          <CheckRowButton text="Rapor Paylaşım Onayları" onPress={openApprovals} />
        </View>
      </CommonBottomSheetModal>
      <CommonBottomSheetModal sheet={legalSheet} snapPoints={['90%']}>
        <View style={styles.sheet}>
          <Text role="heading" font="SpaceGroteskSemiBold" variant="xl">
            {t('common.legalnotices')}
          </Text>
          <Text style={styles.paragraph}>{c('financialreport.vkslegalnotices').desc}</Text>
        </View>
      </CommonBottomSheetModal>
    </>
  );
}
