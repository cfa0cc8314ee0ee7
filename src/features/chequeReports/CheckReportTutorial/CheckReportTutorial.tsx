/*
 * Lays out the page that presents the cheque report before it is bought: a sample scale, a sample
 * trend chart, the usage areas and the sheet that asks whom the report is for. The hook supplies
 * all that changes, namely the chart's points, the button's title and action, and the sheet's
 * choices.
 */
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import { TrendChart } from '@/features/creditScore/parts/TrendChart';
import { ProductPage } from '@/features/reports/productPage/ProductPage';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CHECK_REPORT_DATA } from '../checkReportData';
import { SampleScale } from '../parts/chequeIndex/SampleScale';
import { ForWhomSheet } from '../parts/ForWhomSheet';
import { productPageIds } from '../parts/productPageIds';
import { UsageAreaList } from '../parts/UsageAreaList';
import { useCheckReportTutorial } from './useCheckReportTutorial';

const SCREEN = ScreenNames.CheckReportTutorial;
const IDs = productPageIds(SCREEN);
/**
 * One key serves twice: t gives the chart's title and c gives the description under it.
 */
const TREND = 'financialreports.analyzecheckmovement.title';

/**
 * The index keeps the names of the tiles apart; index 0 gives usage_area_button_0, icon_0 and
 * title_0.
 */
const tileIds = (index: number) => ({
  tile: ElementIDs.button(SCREEN, `usage_area_button_${index}`),
  icon: ElementIDs.icon(SCREEN, `icon_${index}`),
  title: ElementIDs.text(SCREEN, `title_${index}`),
});

/** The cheque report's product page. */
export function CheckReportTutorial() {
  const { t, c } = useAppTranslation();
  const { sampleTrend, buttonTitle, bottomButtonAction, choice } = useCheckReportTutorial();

  // selectedIndex counts from zero, so 4 marks the fifth of the six sample points, the one before
  // the current month.
  return (
    <ProductPage
      screenName={SCREEN}
      introduction={c('financialreports.checkreport.title').desc}
      button={{ title: buttonTitle, onPress: bottomButtonAction, ...IDs.bottomButton('checkReport') }}
      ids={IDs.frame}
    >
      <SampleScale ids={IDs} />
      <View {...IDs.lineChart}>
        <TrendChart title={t(TREND)} titleIds={IDs.lineChartTitle} points={sampleTrend} selectedIndex={4}>
          <Text color="body500" {...IDs.lineChartDesc}>
            {c(TREND).desc}
          </Text>
        </TrendChart>
      </View>
      <UsageAreaList data={CHECK_REPORT_DATA.usageArea} pageIds={IDs} tileIds={tileIds} />
      <ForWhomSheet {...choice} />
    </ProductPage>
  );
}
