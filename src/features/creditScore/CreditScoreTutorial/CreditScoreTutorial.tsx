import { useRef } from 'react';
import { View } from 'react-native';

import type { BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { Button } from '@/components/Button/Button';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { productNumberOf } from '@/features/reports/products';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { HowIsItCalculated } from '../parts/HowIsItCalculated';
import { ScoreQuerySheets } from '../parts/ScoreQuerySheets';
import { TrendChart } from '../parts/TrendChart';
import { CreditScoreTutorialIDs as IDs } from './CreditScoreTutorialIDs';
import { creditScoreTutorialStyle } from './creditScoreTutorialStyle';
import { SampleScale } from './SampleScale';
import { UsageAreas } from './UsageAreas';
import { useCreditScoreTutorial } from './useCreditScoreTutorial';

/** The score's product page. */
export function CreditScoreTutorial() {
  const styles = useThemedStyle(creditScoreTutorialStyle);
  const { t } = useAppTranslation();
  const selectionSheet = useRef<BottomSheetHandle>(null);
  const { sampleTrend, buttonTitle, start } = useCreditScoreTutorial(() => selectionSheet.current?.open());

  return (
    <ScreenWrapper
      screenName={ScreenNames.CreditScoreTutorial}
      stickyFooterComponent={
        <PageFooter {...IDs.bottomButtonBar('container')}>
          <Button title={buttonTitle} onPress={start} {...IDs.bottomButton('cta')} />
        </PageFooter>
      }
    >
      <View style={styles.page} {...IDs.container('root')}>
        <Text variant="md" style={styles.introduction} {...IDs.introText('desc')}>
          {t('financialreports.veltoracreditscore.explanation.1')}
        </Text>
        <SampleScale />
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
        <View style={styles.explanations}>
          <UsageAreas />
          <View {...IDs.container('how_calculated')}>
            <HowIsItCalculated />
          </View>
        </View>
      </View>

      <ScoreQuerySheets
        selectionSheet={selectionSheet}
        productId={productNumberOf('veltoraCreditScore')}
        routeAuthKey="kendim"
        reportsAtPress
        selectionIds={{ sheet: IDs.Modals.newReport, forMe: IDs.createReportForMe, forOther: IDs.createReportForOther }}
        warningIds={IDs.Modals.warning}
      />
    </ScreenWrapper>
  );
}
