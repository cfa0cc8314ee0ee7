import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ProductPage } from '@/features/reports/productPage/ProductPage';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { cardStyle } from '../parts/cardStyle';
import { SampleScale } from '../parts/chequeIndex/SampleScale';
import { MonthlyChart } from '../parts/MonthlyChart';
import { productPageIds } from '../parts/productPageIds';
import { UsageAreaList } from '../parts/UsageAreaList';
import { CheckInfoVerifyCard, CheckRulesCard } from './AdviceCards';
import { useQRCodeCheckReportTutorial } from './useQRCodeCheckReportTutorial';

const SCREEN = ScreenNames.QRCodeCheckReportTutorial;
const IDs = productPageIds(SCREEN);

const REPORT_CONTENTS = [
  { key: 'financialreports.checkbancontrol.title' },
  { key: 'financialreports.interimdecisioncontrol.title' },
  { key: 'financialreports.avragecheckamountofdrawer.title' },
  { key: 'financialreports.lastcheckpaiddate.title' },
  { key: 'financialreports.presentedcheckdetails.title' },
  { key: 'financialreports.postdatedcheckdetails.title' },
  { key: 'financialreports.numofblankchecks.title' },
  { key: 'financialreports.bankruptcydecisioncontrol.title' },
];

const tileIds = (index: number) => ({
  tile: ElementIDs.card(SCREEN, `usage_item_${index}`),
  title: ElementIDs.text(SCREEN, `usage_item_text_${index}`),
});

/** The QR-coded cheque report's product page. */
export function QRCodeCheckReportTutorial() {
  const styles = useThemedStyle(cardStyle);
  const { c } = useAppTranslation();
  const { sampleMonths, buttonTitle, bottomButtonAction } = useQRCodeCheckReportTutorial();

  return (
    <ProductPage
      screenName={SCREEN}
      introduction={c('financialreports.qrkodcheckreport.title').desc}
      button={{ title: buttonTitle, onPress: bottomButtonAction, ...IDs.bottomButton('kkck') }}
      ids={IDs.frame}
    >
      <View style={styles.cards}>
        <CheckInfoVerifyCard />
        <CheckRulesCard />
      </View>
      <SampleScale ids={IDs} />
      <MonthlyChart
        series={sampleMonths}
        ids={{ chart: IDs.lineChart, title: IDs.lineChartTitle, sentence: IDs.lineChartDesc }}
      />
      <UsageAreaList
        data={REPORT_CONTENTS}
        pageIds={IDs}
        tileIds={tileIds}
        ids={{
          icon: ElementIDs.icon(SCREEN, 'sheet_icon_icon'),
          title: ElementIDs.text(SCREEN, 'sheet_title_title'),
          subTitle: ElementIDs.text(SCREEN, 'sheet_desc_desc'),
        }}
        {...ElementIDs.modal(SCREEN, 'sheet_container')}
      />
    </ProductPage>
  );
}
