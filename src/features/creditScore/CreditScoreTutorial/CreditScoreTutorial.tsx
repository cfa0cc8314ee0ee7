/*
 * Puts together the page that presents the score, using sample data: a scale, a trend, the usage
 * areas and the way the score is calculated, all as children of ProductPage.
 * useCreditScoreTutorial supplies the trend, the button's title and its action, while the texts of
 * the sections stand here or come from the translations. The selection sheet ties the button to
 * NewReportSelectionModal: the hook gets its open function, and the modal gets the sheet itself.
 */
import { View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { Text } from '@/components/Text/Text';
import { NewReportSelectionModal } from '@/features/reports/newReport/NewReportSelectionModal';
import { NEW_REPORT_WAYS } from '@/features/reports/newReport/newReportWays';
import { ProductPage } from '@/features/reports/productPage/ProductPage';
import { UsageAreas } from '@/features/reports/productPage/UsageAreas';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { HowIsItCalculated } from '../parts/HowIsItCalculated';
import { SampleScale } from '../parts/SampleScale';
import { TrendChart } from '../parts/TrendChart';
import { RISK_TUTORIAL_CONST } from '../riskTutorialConst';
import { CreditScoreTutorialIDs as IDs } from './CreditScoreTutorialIDs';
import { useCreditScoreTutorial } from './useCreditScoreTutorial';

/** The score's product page. */
export function CreditScoreTutorial() {
  const { t } = useAppTranslation();
  const selectionSheet = useSheet();
  // The sheet has to be created first, since the hook takes its open function. start calls it for
  // a signed-in member who is not commercial; in the other cases this button leaves the modal
  // below closed.
  const { sampleTrend, buttonTitle, start } = useCreditScoreTutorial(selectionSheet.open);

  // IDs.scale goes down as a whole group, because SampleScale puts the ids on elements it builds
  // itself, the legend rows among them.
  return (
    <ProductPage
      screenName={ScreenNames.CreditScoreTutorial}
      introduction={t('financialreports.veltoracreditscore.explanation.1')}
      button={{ title: buttonTitle, onPress: start, ...IDs.bottomButton('cta') }}
      ids={{
        page: IDs.container('root'),
        introduction: IDs.introText('desc'),
        footer: IDs.bottomButtonBar('container'),
      }}
    >
      <SampleScale
        title="Kredi Notunuzla Risk Seviyenizi Öğrenin"
        description="Not yükseldikçe risk seviyesi azalır. Banka ve finans kurumlarının güveni artar."
        ids={IDs.scale}
      />
      <TrendChart
        title="Not Trendinizi Takip Edin"
        titleIds={IDs.lineChartTitle('title')}
        points={sampleTrend}
        selectedIndex={4}
      >
        <Text color="body500" {...IDs.lineChartDesc('desc')}>
          6 aylık geçmişe dönük kredi notu hareketlerinizi analiz edin
        </Text>
      </TrendChart>
      <UsageAreas title="Kullanım Alanları" areas={RISK_TUTORIAL_CONST.usageArea} ids={IDs.usage} />
      <View {...IDs.container('how_calculated')}>
        <HowIsItCalculated />
      </View>

      <NewReportSelectionModal
        sheet={selectionSheet}
        way={NEW_REPORT_WAYS.creditScore}
        reportsAtPress
        ids={{
          sheet: IDs.Modals.newReport,
          forMe: IDs.createReportForMe,
          forOther: IDs.createReportForOther,
          warning: IDs.Modals.warning,
        }}
      />
    </ProductPage>
  );
}
