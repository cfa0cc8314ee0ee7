/*
 * Shows the totals of a drawer's post-dated cheques, then a card for the registered ones and a
 * card for each term. Everything comes from the route's parameters; nothing is fetched here.
 */
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { LIRA_SUFFIX, formatCurrency } from '@/services/format/amounts';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PresentedCheckCard } from '../parts/PresentedCheckCard';
import { ReportSubPage } from '../parts/ReportSubPage';
import { TotalCards } from '../parts/TotalCards';
import { totalCountOf } from '../summaryPeriods';

const REGISTERED_AMOUNT = 'financialreports.totalcheckamountofregisteredchecks';

/** The cheques that a drawer has still to pay, term by term. */
export function PostDatedCheckDetails({ route }: ScreenProps<'PostDatedCheckDetails'>) {
  const { t, c } = useAppTranslation();
  // Opened without parameters, the page has neither value and shows only its frame and title.
  const { postDatedCheckInfo: cheques, kkckGeneralInfoBean: registered } = route.params ?? {};

  // An empty or missing totalAmount shows as '-' instead of an amount. In the registered card
  // amountLabel follows the spread and so overrides one in the data; in the term cards the spread
  // comes last and the data would win. Terms are keyed by position, so two with the same name do
  // not clash.
  return (
    <ReportSubPage
      screenName={ScreenNames.PostDatedCheckDetails}
      header={{ title: t('financialreports.postdatedcheckdetails') }}
    >
      {cheques && (
        <>
          <TotalCards
            countTitle={t('financialreports.numofforwarddatedchecks')}
            count={totalCountOf(cheques.terms)}
            amount={cheques.totalAmount ? formatCurrency(cheques.totalAmount) + LIRA_SUFFIX : '-'}
          />
          {registered && (
            <PresentedCheckCard
              isFramed
              title={t('financialreports.checksincheckregistersystem')}
              mark="primary"
              {...registered}
              amountLabel={REGISTERED_AMOUNT}
              infoContent={c(REGISTERED_AMOUNT).desc ?? ''}
            />
          )}
          {cheques.terms?.map(({ term, ...tally }, index) => (
            <PresentedCheckCard
              key={index}
              title={term}
              mark="primary"
              amountLabel="financialreports.totalcheckamount"
              {...tally}
            />
          ))}
        </>
      )}
    </ReportSubPage>
  );
}
