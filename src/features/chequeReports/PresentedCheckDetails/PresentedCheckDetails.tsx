/*
 * Shows the presented cheques of one period at a time: the total, then a card for each outcome.
 * The periods arrive as route parameters, and activeTab picks the one on show. The report type
 * decides the title, the kind of tabs, the cards' marks and whether the percentages appear.
 */
import { useState } from 'react';

import { ScrollableTabs } from '@/components/ScrollableTabs/ScrollableTabs';
import { Tab } from '@/components/Tab/Tab';
import { useResponsive } from '@/components/theme/useResponsive';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PercentageCard } from '../parts/PercentageCard';
import { PresentedCheckCard } from '../parts/PresentedCheckCard';
import { ReportSubPage } from '../parts/ReportSubPage';
import { TotalCards } from '../parts/TotalCards';
import { OUTCOMES, generalDetailsData, tallyOf } from '../summaryPeriods';

/**
 * Stands in for any tally that is lacking, so the cards keep their place when there is no period
 * to read.
 */
const NO_TALLY = tallyOf(undefined, undefined);

/** What became of a drawer's presented cheques, period by period. */
export function PresentedCheckDetails({ route }: ScreenProps<'PresentedCheckDetails'>) {
  const { t } = useAppTranslation();
  const { responsiveHeight } = useResponsive();
  const { checkInfoSummary: periods, reportType, hideTabs } = route.params ?? {};
  const [activeTab, setActiveTab] = useState(0);
  // Tabs are made in the order of the periods, so one index serves both lists; tab 1 shows
  // periods[1].
  const tabs = (periods ?? []).map(({ name }, index) => ({ key: String(index), title: name }));
  // Undefined when the list is empty, which the fallbacks below cover.
  const period = periods?.[activeTab];
  const isQrReport = reportType === 'qrReport';
  const isCheckReport = reportType === 'checkReport';
  const title = isQrReport ? t('financialreports.presentedcheckdetails') : 'İbraz Edilen Çekler';

  // Without periods only the frame is drawn, but an empty list still gets its cards, filled from
  // NO_TALLY. When hideTabs is set on a QR report, activeTab stays 0 and the first period is
  // shown.
  return (
    <ReportSubPage screenName={ScreenNames.PresentedCheckDetails} header={{ title, animatedHeader: false }}>
      {periods && (
        <>
          {isQrReport && !hideTabs && tabs.length > 0 && (
            <Tab tabs={tabs} activeTab={activeTab} onChangeTab={setActiveTab} />
          )}
          {isCheckReport && (
            <ScrollableTabs
              data={tabs}
              activeTab={activeTab}
              onChange={setActiveTab}
              height={responsiveHeight(40)}
              paddingLeft={0}
            />
          )}
          <TotalCards countTitle={t('financialreports.numofpresentedchecks')} {...(period?.presented ?? NO_TALLY)} />
          {isCheckReport && <PercentageCard rows={period?.percentages ?? generalDetailsData()} />}
          {OUTCOMES.map(({ outcome, label, color }) => (
            <PresentedCheckCard
              key={outcome}
              title={t(label)}
              {...(period?.[outcome] ?? NO_TALLY)}
              mark={isQrReport ? color : 'arrow'}
            />
          ))}
        </>
      )}
    </ReportSubPage>
  );
}
