/*
 * Lists the agreements of the kind named in the route params, and opens an agreement's PDF screen
 * when its card is pressed. `useAgreementFilter` turns the kind into the read state of the list
 * and tells whether the filter bar belongs above it. The screen keeps no state of its own: it
 * hands `list`, the row renderer and the empty notice to `PagedList`.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { NoResult } from '@/components/PagedList/NoResult';
import { PagedList } from '@/components/PagedList/PagedList';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { useResponsive } from '@/components/theme/useResponsive';
import { navigate } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { Agreement } from '../agreementService';
import { ProfilePage } from '../parts/ProfilePage';
import { ProfileRowCard } from '../parts/ProfileRowCard';
import { AgreementFilter } from './AgreementFilter';
import { useAgreementFilter } from './useAgreementFilter';

const screen = ScreenNames.AgreementList;

/**
 * The date is shown with dots, so "01/02/2025" reads "01.02.2025". The test id follows the row's
 * place in the list, not the agreement.
 */
const renderRow = (agreement: Agreement, index: number) => (
  <ProfileRowCard
    {...ElementIDs.card(screen, `agreement_${index}`)}
    variant="item"
    title={agreement.agreementDate.replaceAll('/', '.')}
    onPress={() => navigate(ScreenNames.AgreementPdf, agreement)}
  />
);

export function AgreementListScreen({ route: { params } }: ScreenProps<'AgreementList'>) {
  const { t } = useAppTranslation();
  const { spacing } = useResponsive();
  const { list, hasFilter } = useAgreementFilter(params?.kind);
  // `??` falls back only on null or undefined, so an empty `documentTitle` stays an empty header.
  const title = params?.documentTitle ?? t('profile.documentscontracts.tab');
  const empty = (
    <NoResult
      {...ElementIDs.text(screen, 'emptyState')}
      iconName="document"
      text={t('profile.documentscontracts.norecord.error')}
    />
  );

  return (
    <ScreenWrapper screenName={screen} headerProps={{ title }}>
      <ProfilePage {...ElementIDs.container(screen, 'root')} style={{ flex: 1, paddingBottom: 0 }}>
        {hasFilter && <AgreementFilter />}
        <PagedList {...{ list, renderRow, empty }} contentContainerStyle={{ gap: spacing(8) }} />
      </ProfilePage>
    </ScreenWrapper>
  );
}
