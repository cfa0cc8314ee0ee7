import { StyleSheet, View } from 'react-native';

import { CheckRowButton } from '@/components/CheckRowButton/CheckRowButton';
import { Strip } from '@/components/Strip/Strip';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import { useResponsive, type ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import type { LoginType } from '@/store/authSection';
import { useAppDispatch } from '@/store/hooks';

import { setSelectedPackage } from '../packagesSection';
import { PACKAGE_TAB_INDEX } from '../packageTabs';
import type { SaleablePackage } from '../packageTypes';
import { DynamicPackageCard, type PackageCardIds } from '../parts/DynamicPackageCard';
import { usePackagesToSell } from './usePackagesToSell';

interface OffersProps {
  /** Over the packages for sale. */
  title: string;
  cardIds?: PackageCardIds;
}

interface ReportPackagesProps extends OffersProps {
  /** The products that pay for another report like the one on screen. */
  productIds: number[];
  /** The tab on which the member's packages open. */
  kind: LoginType;
}

/** Under a report: the member's right to one more like it, or else the packages that would give it. */
export function ReportPackages({ productIds, kind, ...offers }: ReportPackagesProps) {
  const styles = useThemedStyle(reportPackagesStyle);
  const { t } = useAppTranslation();
  const { myActiveProduct, availablePackagesToSell } = usePackagesToSell(productIds);

  if (!myActiveProduct) {
    return availablePackagesToSell.length > 0 && <Offers {...offers} packages={availablePackagesToSell} />;
  }
  return (
    <CheckRowButton
      text={t('financialreports.mypackages')}
      subText={myActiveProduct.packageName || '-'}
      rightText={`${myActiveProduct.remainingCount} Adet`}
      onPress={() => navigate(ScreenNames.MyPackages, { tabIndex: PACKAGE_TAB_INDEX[kind] })}
      containerStyle={styles.row}
    />
  );
}

function Offers({ title, cardIds, packages }: OffersProps & { packages: SaleablePackage[] }) {
  const styles = useThemedStyle(reportPackagesStyle);
  const { spacing, responsiveWidth } = useResponsive();
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();

  function buy(offer: SaleablePackage) {
    dispatch(setSelectedPackage(offer));
    navigate(ScreenNames.PackagePurchase);
  }

  return (
    <View style={styles.offers}>
      <Text role="heading" font="SpaceGroteskSemiBold" variant="lg">
        {title}
      </Text>
      <Text color="body500" style={styles.offersText}>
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

const reportPackagesStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: { borderWidth: 0, backgroundColor: colors.background },
    offers: { marginVertical: spacing(8) },
    offersText: { marginTop: spacing(4), marginBottom: spacing(16) },
  });
