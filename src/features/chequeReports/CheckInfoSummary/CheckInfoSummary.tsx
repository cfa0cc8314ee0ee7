/*
 * Draws one period of the summary from the route's parameters alone: its percentages, then a card
 * for the presented cheques and one for each outcome. It requests nothing itself, so whoever
 * navigates here must hand over the whole period.
 */
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PercentageCard } from '../parts/PercentageCard';
import { PresentedCheckCard } from '../parts/PresentedCheckCard';
import { ReportSubPage } from '../parts/ReportSubPage';
import { OUTCOMES } from '../summaryPeriods';

const CARDS = [{ outcome: 'presented', label: 'financialreports.presentedchecks' }, ...OUTCOMES] as const;

/** One period of a cheque report's summary. */
export function CheckInfoSummary({ route }: ScreenProps<'CheckInfoSummary'>) {
  const { t } = useAppTranslation();
  // Without parameters the page still opens, under the general title and with no cards.
  const { periodName, currentData: period } = route.params ?? {};

  return (
    <ReportSubPage screenName={ScreenNames.CheckInfoSummary} header={{ title: periodName || 'Çek Bilgileri' }}>
      {period && (
        <>
          <PercentageCard rows={period.percentages} />
          {CARDS.map(({ outcome, label }) => (
            <PresentedCheckCard key={outcome} title={t(label)} {...period[outcome]} />
          ))}
        </>
      )}
    </ReportSubPage>
  );
}
