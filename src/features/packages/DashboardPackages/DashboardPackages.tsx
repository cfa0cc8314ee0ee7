import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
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
import { OwnedPackages } from '../parts/OwnedPackages';
import { dashboardPackagesStyle } from './dashboardPackagesStyle';
import { PackageGroupOffers } from './PackageGroupOffers';

/** A company's packages on its dashboard; the package groups when the server knows of none. */
export function DashboardPackages({ hasCommercialPackageEmpty }: { hasCommercialPackageEmpty: boolean }) {
  const styles = useThemedStyle(dashboardPackagesStyle);
  const screen = useScreenPart();
  const { t } = useAppTranslation();
  const groups = usePackageGrouping(usePackageList().commercialPackages);
  const isCompany = useAppSelector(({ auth }) => auth.isAuthenticated && auth.memberType === LoginType.Commercial);
  const { isPackagesExist, packages } = useAppSelector(state => state.ownedPackages);

  const seeAll = {
    label: t('common.seeall'),
    ids: ElementIDs.text(screen, 'packagesdButtonTitle'),
    onPress: () =>
      navigate(isPackagesExist ? ScreenNames.MyPackages : ScreenNames.Packages, {
        tabIndex: PACKAGE_TAB_INDEX.commercial,
      }),
  };

  return (
    <View style={styles.section}>
      <SectionHeader
        title={t(isPackagesExist ? 'common.mypackages' : 'common.packages')}
        titleIds={ElementIDs.text(screen, 'packagesTitle')}
        link={isCompany ? seeAll : undefined}
      />
      {isCompany && isPackagesExist && <OwnedPackages kind={LoginType.Commercial} packages={packages} />}
      {hasCommercialPackageEmpty && <PackageGroupOffers groups={groups} />}
    </View>
  );
}
