/*
 * Shows the packages for sale, split into an individual and a commercial half. PackageList settles
 * which half is shown from the sign-in state, the member type and the chosen tab, and passes that
 * kind with the loaded list to Catalogue. Catalogue then decides between cards, a loading or
 * failed read, and an explanation of why there is nothing. Both halves come from one read, so
 * changing the tab only selects another part of it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { ReadState } from '@/components/ReadState/ReadState';
import { Tab } from '@/components/Tab/Tab';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { LoginType } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { usePackageList } from '../catalogue/usePackageList';
import { PACKAGE_TAB_INDEX, PACKAGE_TABS } from '../packageTabs';
import { packagePageStyle } from '../parts/packagePageStyle';
import { PackagesUnavailable } from '../parts/PackagesUnavailable';
import { CatalogueCards } from './CatalogueCards';

const UNAVAILABLE = 'Şu anda abonelik paketlerine ulaşılamıyor. Lütfen kısa bir süre sonra tekrar deneyiniz.';

/** The catalogue. A company sees its own half of it, everybody else both. */
export function PackageList({ route }: ScreenProps<'Packages'>) {
  const styles = useThemedStyle(packagePageStyle);
  const list = usePackageList({ refresh: true });
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  // The route's tabIndex is only the initial value. After mounting, the tab changes through
  // setChosenTab alone.
  const [chosenTab, setChosenTab] = useState(route.params?.tabIndex ?? PACKAGE_TAB_INDEX.individual);
  // Until the type of a signed-in member is known, a company could briefly be shown the tabs and
  // the individual half. The return stands below the hooks because their order must not vary
  // between renders.
  if (isAuthenticated && !list.memberType) return null;

  const isCompany = isAuthenticated && list.memberType === LoginType.Commercial;
  // Being a company outweighs the tab: a company arriving with tabIndex 0 still gets Commercial,
  // while a guest with 0 gets Individual.
  const kind = isCompany || chosenTab === PACKAGE_TAB_INDEX.commercial ? LoginType.Commercial : LoginType.Individual;

  return (
    <View style={styles.page}>
      {!isCompany && (
        <Tab
          {...ElementIDs.tab('Packages', kind)}
          tabs={PACKAGE_TABS}
          activeTab={PACKAGE_TAB_INDEX[kind]}
          onChangeTab={setChosenTab}
        />
      )}
      <Catalogue kind={kind} list={list} />
    </View>
  );
}

function Catalogue({ kind, list }: { kind: LoginType; list: ReturnType<typeof usePackageList> }) {
  const { t } = useAppTranslation();
  const isIndividual = kind === LoginType.Individual;
  const packages = isIndividual ? list.individualPackages : list.commercialPackages;

  // The read is checked before the length, since an empty list means something only after a
  // successful load.
  if (list.offers.kind !== 'ready') return <ReadState read={list.offers} texts={{ failed: UNAVAILABLE }} />;
  if (packages.length > 0) return <CatalogueCards kind={kind} packages={packages} />;
  // What the member owns decides why there is nothing.
  if (isIndividual && list.owned.kind === 'loading') return null;
  // Reached only with a ready but empty individual half. The commercial half skips this and ends
  // in the general message below.
  if (isIndividual && list.isKarmaLimitliPaketAvailable) {
    const text = t('packages.nopackagetobuyduringshowpackages.explanation');
    return <PackagesUnavailable subTitle={text} />;
  }
  // An empty half is presented as a failed read, which reuses the message and retry of ReadState
  // with the reload of the real read.
  return <ReadState read={{ kind: 'failed', reload: list.offers.reload }} texts={{ failed: UNAVAILABLE }} />;
}
