/*
 * Shows one of several things under a report: nothing while loading, a failed read with a retry, a
 * row with the uses left, or a strip of offers. usePackagesToSell supplies the owned packages and
 * the offers in one call. Pressing an offer puts the choice in the store and then navigates.
 * Neither navigate call carries the package, so the store is the only way it travels.
 */
import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { ReadState } from '@/components/ReadState/ReadState';
import { canRetry } from '@/components/screenHooks/useRead';
import { Strip } from '@/components/Strip/Strip';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import { useResponsive, type ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ReportRow } from '@/features/reports/reportPage/ReportRow';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import type { LoginType } from '@/store/authSection';
import { useAppDispatch } from '@/store/hooks';

import { setSelectedCommercialPackageGroup, setSelectedPackage } from '../packagesSection';
import { PACKAGE_TAB_INDEX } from '../packageTabs';
import { MY_PACKAGES_FAILED } from '../packageTexts';
import type { SaleablePackage } from '../packageTypes';
import { DynamicPackageCard, type PackageCardIds } from '../parts/DynamicPackageCard';
import { packageGroupOf, type OfferedGroup } from './offeredGroup';
import { usePackagesToSell } from './usePackagesToSell';

interface OffersProps {
  /** Over the packages for sale. */
  title: string;
  /** Without one, the packages that hold the products are offered, and a card leads straight to its purchase. */
  group?: OfferedGroup;
  cardIds?: PackageCardIds;
  ids?: Record<'title' | 'description', ElementIdProps>;
}

interface ReportPackagesProps extends OffersProps {
  /** The products that pay for another report like the one on screen. */
  productIds: number[];
  /** The tab on which the member's packages open. */
  kind: LoginType;
}

/** Under a report: the member's right to one more like it, or else the packages that would give it. */
export function ReportPackages({ productIds, kind, ...offers }: ReportPackagesProps) {
  const { t } = useAppTranslation();
  // Called ahead of the early returns, because hooks must run in the same order on each render.
  // The group, when there is one, also decides which offers come back.
  const { owned, myActiveProduct, availablePackagesToSell } = usePackagesToSell(productIds, offers.group);

  // Until the member's own packages are known, offers would say that they have no use left.
  if (owned.kind === 'loading') return null;
  if (canRetry(owned)) return <ReadState read={owned} texts={{ failed: MY_PACKAGES_FAILED }} compact />;
  // A guest's read of owned packages is skipped, which leaves no active product, as does a member
  // whose uses are all spent.
  if (!myActiveProduct) {
    // While the catalogue is still on its way, or has nothing that fits, the list is empty and the
    // expression is false, which React draws as nothing. That keeps the heading from standing over
    // an empty strip.
    return availablePackagesToSell.length > 0 && <Offers {...offers} packages={availablePackagesToSell} />;
  }
  // Of several products with uses left, the hook picks the one whose package ends first. The count
  // is therefore that of a single product, not a total over the member's packages.
  return (
    <ReportRow
      text={t('financialreports.mypackages')}
      subText={myActiveProduct.packageName || '-'}
      rightText={`${myActiveProduct.remainingCount} Adet`}
      onPress={() => navigate(ScreenNames.MyPackages, { tabIndex: PACKAGE_TAB_INDEX[kind] })}
    />
  );
}

function Offers({ title, group, cardIds, ids, packages }: OffersProps & { packages: SaleablePackage[] }) {
  const styles = useThemedStyle(reportPackagesStyle);
  const { spacing, responsiveWidth } = useResponsive();
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();

  // In both branches the dispatch comes before navigate, so that the selection is already in the
  // store when the next page opens.
  function buy(offer: SaleablePackage) {
    if (group) {
      // All packages of the strip go along as one group. The pressed one becomes its firstPackage
      // only if the group has leadsWithPressed; otherwise the strip's first package does,
      // whichever card was pressed.
      dispatch(setSelectedCommercialPackageGroup(packageGroupOf(group, packages, offer)));
      navigate(ScreenNames.CommercialPackageDetail);
    } else {
      dispatch(setSelectedPackage(offer));
      navigate(ScreenNames.PackagePurchase);
    }
  }

  return (
    <View style={styles.offers}>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="lg" {...ids?.title}>
        {title}
      </Text>
      <Text color="body500" style={styles.offersText} {...ids?.description}>
        {t('financialreports.choosesuitablepackage')}
      </Text>
      <Strip
        gap={0}
        data={packages}
        keyExtractor={({ id }) => `risk-package-${id}`}
        snapToAlignment="start"
        snapToInterval={responsiveWidth(240) + spacing(8)}
        decelerationRate="fast"
        renderItem={({ item, index }) => (
          <DynamicPackageCard pkg={item} index={index} onPress={() => buy(item)} {...cardIds} />
        )}
      />
    </View>
  );
}

const reportPackagesStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    offers: { marginVertical: spacing(8) },
    offersText: { marginTop: spacing(4), marginBottom: spacing(16) },
  });
