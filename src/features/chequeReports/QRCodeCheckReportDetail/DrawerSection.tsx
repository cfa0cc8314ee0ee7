/*
 * Draws the part of the QR report about the drawer: the cheque index, a grid of control values, a
 * monthly chart and two rows that lead to further pages. All data comes in with the drawer, and
 * the detail pages get theirs from it as route parameters, so they need no request of their own to
 * show it.
 */
import { View } from 'react-native';

import { fixedID } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { needsWholeRow } from '@/features/cheques/needsWholeRow';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Card } from '../parts/Card';
import { cardStyle } from '../parts/cardStyle';
import { ChequeIndex } from '../parts/chequeIndex/ChequeIndex';
import { FigureValue } from '../parts/Figure';
import { Heading } from '../parts/Heading';
import { MonthlyChart } from '../parts/MonthlyChart';
import { useElementIds } from '../parts/useElementIds';
import { CheckDetailRow } from './CheckDetailRow';
import type { Drawer } from './readQrReport';

/** What the banks know of the cheque's drawer. */
export function DrawerSection({ drawer: { index, controls, months, presented, postDated } }: { drawer: Drawer }) {
  const styles = useThemedStyle(cardStyle);
  const { spacing } = useResponsive();
  const { t } = useAppTranslation();
  const ids = useElementIds();

  function openPresented() {
    // The row and its total are shown even without periods; a press then does nothing, as there
    // would be nothing to show on the page.
    if (!presented.periods) return;
    // The type 'qrReport' makes that page use its plain tabs and coloured marks and leave out the
    // percentages.
    navigate(ScreenNames.PresentedCheckDetails, { checkInfoSummary: presented.periods, reportType: 'qrReport' });
  }

  function openPostDated() {
    // The same rule as for the presented cheques. Only the cheques are required: registered may be
    // missing, and the page then leaves out its card.
    if (!postDated.cheques) return;
    navigate(ScreenNames.PostDatedCheckDetails, {
      postDatedCheckInfo: postDated.cheques,
      kkckGeneralInfoBean: postDated.registered,
    });
  }

  // Tiles are keyed by title, so no two controls may share one, while their element names go by
  // position. A value that needs the room gets a tile as wide as the row. Without months the chart
  // is left out and the rows move up.
  return (
    <>
      <Heading style={{ marginTop: spacing(8) }} {...ids.text('drawerInfo')}>
        {t('financialreports.drawerinfo')}
      </Heading>
      <ChequeIndex
        index={index}
        ids={{
          title: ids.text('checkIndexTitle'),
          icon: ids.icon('checkIndexInfo'),
          score: ids.text('checkIndexScore'),
          description: ids.text('checkIndexDescription'),
          sheet: fixedID('progressBottomSheet'),
          // A function, because the names depend on the row of the legend: row 2 gives
          // progressExplanationText_2 and progressExplanationSubText_2.
          legend: row => ({
            title: ids.text(`progressExplanationText_${row}`),
            description: ids.text(`progressExplanationSubText_${row}`),
          }),
        }}
      />
      <View style={styles.grid}>
        {controls.map(({ title, value }, position) => (
          <Card key={title} style={[styles.tile, needsWholeRow(value) && styles.wholeRow]}>
            <Text
              variant="xs"
              color="body500"
              style={{ flexGrow: 1 }}
              {...ids.text(`financialControlTitle_${position}`)}
            >
              {t(title)}
            </Text>
            <FigureValue {...ids.text(`financialControlValue_${position}`)}>{value}</FigureValue>
          </Card>
        ))}
      </View>
      {months && (
        <MonthlyChart series={months} ids={{ title: ids.text('numOfChecksDrawn'), sentence: ids.text('finalText') }} />
      )}
      <CheckDetailRow title="financialreports.presentedcheckdetails" total={presented.total} onPress={openPresented} />
      <CheckDetailRow title="financialreports.postdatedcheckdetails" total={postDated.total} onPress={openPostDated} />
    </>
  );
}
