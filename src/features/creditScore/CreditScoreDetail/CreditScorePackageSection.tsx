import { View } from 'react-native';

import { CheckRowButton } from '@/components/CheckRowButton/CheckRowButton';
import { Strip } from '@/components/Strip/Strip';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { setSelectedPackage } from '@/features/packages/packagesSection';
import type { SaleablePackage } from '@/features/packages/packageTypes';
import { DynamicPackageCard } from '@/features/packages/parts/DynamicPackageCard';
import { usePackagesToSell } from '@/features/packages/usePackagesToSell';
import { productNumberOf } from '@/features/reports/products';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch } from '@/store/hooks';

import { CreditScoreDetailIDs as IDs } from './CreditScoreDetailIDs';
import { creditScoreDetailStyle } from './creditScoreDetailStyle';

/** The package that can pay for another report like this one, or else the packages that could. */
export function CreditScorePackageSection({ productFeatureExplanation }: { productFeatureExplanation?: string }) {
  const styles = useThemedStyle(creditScoreDetailStyle);
  const { t } = useAppTranslation();
  const productId = productNumberOf('veltoraCreditScore', productFeatureExplanation !== 'Şahsi');
  const { myActiveProduct, availablePackagesToSell } = usePackagesToSell([productId]);

  if (!myActiveProduct) return availablePackagesToSell.length > 0 && <Offers packages={availablePackagesToSell} />;
  return (
    <CheckRowButton
      text={t('financialreports.mypackages')}
      subText={myActiveProduct.packageName || '-'}
      rightText={`${myActiveProduct.remainingCount} Adet`}
      onPress={() => navigate(ScreenNames.MyPackages, { tabIndex: 0 })}
      containerStyle={styles.row}
    />
  );
}

function Offers({ packages }: { packages: SaleablePackage[] }) {
  const styles = useThemedStyle(creditScoreDetailStyle);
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
        Veltora Kredi Notu Paketleri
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
          <DynamicPackageCard
            pkg={item}
            index={index}
            onPress={() => buy(item)}
            getPackageCardTitle={IDs.getPackageCardTitle}
            getPackageCardUnitPrice={IDs.getPackageCardUnitPrice}
            getPackageCardPrice={IDs.getPackageCardPrice}
          />
        )}
      />
    </View>
  );
}
