/*
 * Fills the packages section of the dashboard. The store tells whether the member is a logged-in
 * company and which packages it owns, while the catalogue supplies the groups to offer. Heading
 * and link follow the ownership flag; the offers below follow the prop from the parent. The two
 * conditions are independent, so a change to one does not move the other.
 */
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { ReadState } from '@/components/ReadState/ReadState';
import { canRetry } from '@/components/screenHooks/useRead';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { LoginType } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { usePackageGrouping } from '../catalogue/usePackageGrouping';
import { usePackageList } from '../catalogue/usePackageList';
import { PACKAGE_TAB_INDEX } from '../packageTabs';
import { MY_PACKAGES_FAILED } from '../packageTexts';
import { OwnedPackages } from '../parts/OwnedPackages';
import { dashboardPackagesStyle } from './dashboardPackagesStyle';
import { PackageGroupOffers } from './PackageGroupOffers';

/** A company's packages on its dashboard; the package groups when the server knows of none. */
export function DashboardPackages({ hasCommercialPackageEmpty }: { hasCommercialPackageEmpty: boolean }) {
  const styles = useThemedStyle(dashboardPackagesStyle);
  const screen = useScreenPart();
  const { t } = useAppTranslation();
  const { offers, commercialPackages } = usePackageList();
  // Groups are worked out before anything is known about the prop, since hooks must run on every
  // render.
  const groups = usePackageGrouping(commercialPackages);
  // The member type counts only together with a login, so a type left in the store doesn't make a
  // guest a company.
  const isCompany = useAppSelector(({ auth }) => auth.isAuthenticated && auth.memberType === LoginType.Commercial);
  const { isPackagesExist, packages } = useAppSelector(state => state.ownedPackages);

  // While ownership is still undefined, the link leads to the catalogue, just as if nothing were
  // owned. Both targets open on the commercial tab.
  const seeAll = {
    label: t('common.seeall'),
    ids: ElementIDs.text(screen, 'packagesdButtonTitle'),
    onPress: () =>
      navigate(isPackagesExist ? ScreenNames.MyPackages : ScreenNames.Packages, {
        tabIndex: PACKAGE_TAB_INDEX.commercial,
      }),
  };

  // The retry state replaces the offers only when the read can be retried. During loading the
  // cards are already drawn, with their prices blank.
  return (
    <View style={styles.section}>
      <SectionHeader
        title={t(isPackagesExist ? 'common.mypackages' : 'common.packages')}
        titleIds={ElementIDs.text(screen, 'packagesTitle')}
        link={isCompany ? seeAll : undefined}
      />
      {isCompany && isPackagesExist && <OwnedPackages kind={LoginType.Commercial} packages={packages} />}
      {hasCommercialPackageEmpty &&
        (canRetry(offers) ? (
          <ReadState read={offers} texts={{ failed: MY_PACKAGES_FAILED }} compact />
        ) : (
          <PackageGroupOffers groups={groups} />
        ))}
    </View>
  );
}
