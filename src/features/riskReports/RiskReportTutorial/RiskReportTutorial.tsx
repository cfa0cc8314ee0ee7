/*
 * Presents the personal risk report to somebody who may not have one yet, using sample data
 * throughout. The sample score, trend, credit products and warnings come first, then the usage
 * areas and the explanation of the calculation. useRiskProductPage supplies both the page's button
 * and the sheet that the selection modal at the end is bound to. It also receives the login step
 * that leads back to this screen.
 */
import { useState } from 'react';

import { Text } from '@/components/Text/Text';
import { HowIsItCalculated } from '@/features/creditScore/parts/HowIsItCalculated';
import { SampleScale } from '@/features/creditScore/parts/SampleScale';
import { TrendChart } from '@/features/creditScore/parts/TrendChart';
import { RISK_REPORT_SCORES } from '@/features/creditScore/sampleScores';
import { transformTrendDataToChart, trendEndingAt } from '@/features/creditScore/scoreTrend';
import { NewReportSelectionModal } from '@/features/reports/newReport/NewReportSelectionModal';
import { NEW_REPORT_WAYS } from '@/features/reports/newReport/newReportWays';
import { ProductPage } from '@/features/reports/productPage/ProductPage';
import { UsageAreas } from '@/features/reports/productPage/UsageAreas';
import { productLabelOf } from '@/features/reports/products';
import { handleIsAuthNavigation } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { useRiskProductPage } from '../useRiskProductPage';
import { ReviewCards } from './ReviewCards';
import { RiskReportTutorialIDs as IDs } from './RiskReportTutorialIDs';
import { SampleWarnings } from './SampleWarnings';

/**
 * Each key is read twice, through t for the title and through c for the description, so a new area
 * needs both in the content.
 */
const USAGE_AREAS = [
  { icon: 'bank', key: 'financialreports.areasofuse.banktransactions' },
  { icon: 'car', key: 'financialreports.areasofuse.carrental' },
  { icon: 'house', key: 'financialreports.areasofuse.housingrental' },
  { icon: 'shop', key: 'financialreports.areasofuse.shoppingtransactions' },
] as const;

/**
 * Names this very screen as the target, so that the visitor comes back here after logging in.
 */
const logInAndReturn = () => handleIsAuthNavigation(ScreenNames.RiskReportTutorial);

/** The product page of a person's risk report. */
export function RiskReportTutorial() {
  const { t, c } = useAppTranslation();
  const { button, choiceSheet } = useRiskProductPage(productLabelOf('riskReport'), logInAndReturn);
  // The initializer runs once per mount, so the sample history ends at the date of opening and the
  // chart keeps the same points array across renders. Computed in the body, it would be a new
  // array on each render.
  const [sampleTrend] = useState(() => transformTrendDataToChart(trendEndingAt(new Date(), RISK_REPORT_SCORES)));
  const areas = USAGE_AREAS.map(({ icon, key }) => ({ icon, title: t(key), description: c(key).desc }));

  // The modal gets the shared riskReport way unchanged, whereas the report page overrides parts of
  // it for the report at hand.
  return (
    <ProductPage
      screenName={ScreenNames.RiskReportTutorial}
      introduction={c('financialreports.riskreporttutorial.title').desc}
      button={button}
    >
      <SampleScale
        title={t('financialreports.learncreditscore.title')}
        description={c('financialreports.learncreditscore.title').desc}
      />
      <TrendChart title={t('common.creditscorehistory')} points={sampleTrend} selectedIndex={4}>
        <Text color="body500">{c('common.creditscorehistory').desc}</Text>
      </TrendChart>
      <ReviewCards />
      <SampleWarnings />
      <UsageAreas title={t('financialreports.areasofuse')} areas={areas} ids={{ sheet: IDs.usageSheet }} />
      <HowIsItCalculated />

      <NewReportSelectionModal
        sheet={choiceSheet}
        way={NEW_REPORT_WAYS.riskReport}
        subTitle={t('financialreports.getnewreport.title')}
        reportsAtPress
        ids={IDs.newReport}
      />
    </ProductPage>
  );
}
