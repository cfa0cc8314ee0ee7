import { View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import { Header } from '@/components/Header/Header';
import { NoResult } from '@/components/PagedList/NoResult';
import { PagedList } from '@/components/PagedList/PagedList';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PastReportsIDs } from './PastReportsIDs';
import { pastReportsStyle } from './pastReportsStyle';
import { PastReportsTabs } from './PastReportsTabs';
import { ReportHistoryFilter, ReportHistorySheets } from './ReportHistoryFilter';
import { ReportHistoryRow } from './ReportHistoryRow';
import { usePastReports } from './usePastReports';

export function PastReports({ route }: ScreenProps<'PastReports'>) {
  const styles = useThemedStyle(pastReportsStyle);
  const { isLow } = useResponsive();
  const { t } = useAppTranslation();
  const { tabs, tab, selectTab, history, openReport, startNewReport } = usePastReports(route.params);

  const sheets = { periodSheet: useSheet(), orderSheet: useSheet() };
  const filter = (
    <ReportHistoryFilter urunTipi={tab.key} totalCount={history.total ?? history.value?.length} {...sheets} />
  );
  const footer = (
    <PageFooter variant={isLow ? 'inline' : 'pinned'}>
      <Button {...PastReportsIDs.newReport} title={tab.buttonTitle} onPress={startNewReport} />
    </PageFooter>
  );

  return (
    <>
      <Header title={t('common.mypastreports')} />
      <PastReportsTabs tabs={tabs} selected={tab} onChange={selectTab} />
      <View style={styles.body}>
        {!isLow && filter}
        <PagedList
          key={tab.key}
          {...PastReportsIDs.list}
          list={history}
          ListHeaderComponent={isLow ? filter : null}
          footer={isLow && footer}
          onEndReachedThreshold={0.4}
          renderRow={(row, index) => <ReportHistoryRow row={row} index={index} onPress={openReport} />}
          empty={<NoResult text={t('common.emptypastreports.error')} />}
        />
      </View>
      {!isLow && footer}
      <ReportHistorySheets {...sheets} />
    </>
  );
}
