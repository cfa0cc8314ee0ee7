/*
 * Offers the operations for the package whose card was pressed, currently the regular report
 * settings alone. The page opens the sheet with the package as its subject; choosing the option
 * closes that sheet first and then runs openReportSettings, which either navigates or opens a
 * second sheet with a warning. Only the warning's state lives here.
 */
import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useSheet, type Sheet } from '@/components/BottomSheet/useSheet';
import { Icon } from '@/components/Icon/Icon';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { MyPackage } from '../packageTypes';
import { MyPackagesIDs as IDs } from './MyPackagesIDs';
import { myPackagesStyle } from './myPackagesStyle';

/** What can be done with one package, and the warning for one that has no regular report. */
export function PackageTransactions({ sheet }: { sheet: Sheet<MyPackage> }) {
  const styles = useThemedStyle(myPackagesStyle);
  const { t, c } = useAppTranslation();
  // Separate from the operations sheet, because it opens after that one has closed.
  const warning = useSheet();

  // Runs as the follow-up of closeThen, so it relies on sheet.subject still holding the package
  // once the sheet is closed.
  function openReportSettings() {
    // A missing subject takes the same path as a package without regular reports, which also lets
    // the next line use the subject without a check.
    if (!sheet.subject?.regularReportExists) return warning.open();
    navigate(ScreenNames.RegularReportSettings, { packageSalesId: sheet.subject.packageSaleId });
  }

  // The warning's button is given no onPress here, so what it does is left to NoticeSheet. Both
  // sheets are siblings in a fragment, which keeps the warning from depending on the operations
  // sheet's content being mounted.
  return (
    <>
      <CommonBottomSheetModal {...IDs.sheet} sheet={sheet} snapPoints={['35%']} showCrossBackground>
        <View {...IDs.sheetContent} style={styles.sheet}>
          <Text {...IDs.sheetTitle} role="heading" font="SpaceGroteskSemiBold" variant="xl" align="center">
            {t('mypackages.packageoperations.title')}
          </Text>
          <TouchableOpacity {...IDs.option} style={styles.option} onPress={() => sheet.closeThen(openReportSettings)}>
            <Text {...IDs.optionTitle} font="DMSansMedium" variant="md" style={styles.fill}>
              {t('mypackages.regularreportsettings.button')}
            </Text>
            <Icon name="arrowRight" size={24} />
          </TouchableOpacity>
        </View>
      </CommonBottomSheetModal>
      <NoticeSheet
        {...IDs.warningSheet}
        sheet={warning}
        showCrossBackground
        backgroundColor="orange"
        iconColor="orange"
        title={t('mypackages.regularreportsettings.warning')}
        subTitle={c('mypackages.regularreportsettings.warning').desc}
        buttonTitle={t('common.okey.button')}
        ids={{ title: IDs.warningTitle, button: IDs.button }}
      />
    </>
  );
}
