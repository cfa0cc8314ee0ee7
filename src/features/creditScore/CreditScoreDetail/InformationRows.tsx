/*
 * Closes the page with the report operations and a row for the legal notices. The press on that
 * row opens a bottom sheet with a heading and one paragraph, taken from the translations.
 */
import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useSheet } from '@/components/BottomSheet/useSheet';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ReportOperations } from '@/features/reports/reportPage/ReportOperations';
import { ReportRow } from '@/features/reports/reportPage/ReportRow';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { creditScoreDetailStyle } from './creditScoreDetailStyle';

/** The report's last two rows, each with its sheet. */
export function InformationRows() {
  const styles = useThemedStyle(creditScoreDetailStyle);
  // t gives a plain text, while c gives an entry from which the paragraph takes its desc.
  const { t, c } = useAppTranslation();
  // Serves the legal notices alone. ReportOperations receives no props, so it has to look after
  // its own sheet.
  const legalSheet = useSheet();

  return (
    <>
      <ReportOperations />
      <ReportRow text={t('common.legalnotices')} onPress={() => legalSheet.open()} />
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
