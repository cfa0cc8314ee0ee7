/*
 * Shows the product page for a company's risk report: sample limit cards, then a list of what a
 * report contains. The figures are fixed samples, so the page reads no report. The hook supplies
 * both the bottom button and the state of the choice sheet, and the sheet has to be rendered here
 * for that state to become visible.
 */
import { View } from 'react-native';

import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { useResponsive } from '@/components/theme/useResponsive';
import { LongUsageArea } from '@/features/reports/productPage/LongUsageArea';
import { ProductPage } from '@/features/reports/productPage/ProductPage';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { COMMERCIAL_LABEL, CommercialNewReportSheets } from '../parts/CommercialNewReportSheets';
import { useRiskProductPage } from '../useRiskProductPage';
import { CommercialRiskReportTutorialIDs as IDs } from './CommercialRiskReportTutorialIDs';
import { RISK_REPORT_TUTORIAL_USAGE } from './riskReportTutorialUsage';
import { SampleGroupLimit, SampleLimits } from './SampleLimits';

/** The product page of a company's risk report. */
export function CommercialRiskReportTutorial() {
  const { t, c } = useAppTranslation();
  const { spacing } = useResponsive();
  // The way to the login page is passed in as a callback, so the hook holds the decision when to
  // use it and this page holds the destination.
  const { button, choiceSheet } = useRiskProductPage(COMMERCIAL_LABEL, () => navigate(ScreenNames.Login));

  return (
    <ProductPage
      screenName={ScreenNames.CommercialRiskReportTutorial}
      introduction={c('financialreports.commercialriskreport.title').desc}
      button={{ ...button, ...IDs.bottomButton('bottom_button') }}
      ids={{ introduction: IDs.headerTitle('title_desc') }}
    >
      <SampleGroupLimit />
      <SampleLimits />
      <View style={{ gap: spacing(16) }}>
        <SectionHeader title={t('financialreports.kkcreportcontent')} titleIds={IDs.reportContentTitle('title')} />
        <LongUsageArea data={RISK_REPORT_TUTORIAL_USAGE} />
      </View>

      <CommercialNewReportSheets sheet={choiceSheet} />
    </ProductPage>
  );
}
