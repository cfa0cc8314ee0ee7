/*
 * Renders a notice sheet that halts a purchase and offers two ways on: an advice screen, or
 * carrying on with the purchase. The caller owns the sheet and decides when it opens; this
 * component only fills it and wires its buttons. The advice between the text and the buttons is
 * drawn with the detail page's own styles.
 */
import { View } from 'react-native';

import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { Icon } from '@/components/Icon/Icon';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import { IndividualPackageDetailIDs as IDs } from './IndividualPackageDetailIDs';
import { individualPackageDetailStyle } from './individualPackageDetailStyle';

/** The advisor is of no use to somebody without a score. */
export function NoCreditHistorySheet({ sheet, onContinue }: { sheet: SheetControl; onContinue: () => void }) {
  const styles = useThemedStyle(individualPackageDetailStyle);

  // The two buttons leave differently. The main one closes the sheet here and navigates as the
  // follow-up of closeThen, while the text button only calls onContinue, so the caller has to
  // close the sheet, as buyDespiteWarning does.
  return (
    <NoticeSheet
      {...IDs.warningModal}
      sheet={sheet}
      staysOpen
      iconName="infoMessageWhite"
      backgroundColor="primary"
      title="Uyarı"
      subTitle="Son 10 yıla ait kredili ürün geçmişine sahip olmadığınız için Kredi Notunuz hesaplanamaz ve paket özelliklerini kullanamazsınız"
      aside={
        <View style={styles.advice}>
          <Icon name="graphAnalyticArrow" size={24} />
          <Text {...IDs.financialFit} style={styles.adviceText}>
            Revurazo Rud size özel öneri ve ipuçları hazırlayarak Veltora Kredi Notunuzu oluşturmanıza yardımcı olur.
          </Text>
        </View>
      }
      buttonTitle="Revurazo Rud"
      onPress={() => sheet.closeThen(() => navigate(ScreenNames.FinancialFitTutorial))}
      textButtonTitle="Satın Almaya Devam Et"
      textButtonOnPress={onContinue}
      ids={{
        title: IDs.warningTitle,
        subTitle: IDs.warningSubtitle,
        button: IDs.financialFitButton,
        textButton: IDs.continuePurchase,
      }}
    />
  );
}
