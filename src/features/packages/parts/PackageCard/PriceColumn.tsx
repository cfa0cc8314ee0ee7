/*
 * Stacks the badges, the price and the duration at the right edge of a sale card. Each promotion
 * flag adds its own badge, so several can stand together. The advantage flag also brings the
 * crossed-out price, and when that price is known both amounts get a spoken label that tells them
 * apart.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Badge, type PackagePromotion } from '../Badge';
import { packageCardStyle } from './packageCardStyle';
import type { PackageCardIds } from './usePackageCardIds';

export interface PackagePrices extends PackagePromotion {
  price?: string;
  /** Shown by a group in place of `price`. */
  cheapestPrice?: string;
  /** Crossed out under the advantage badge. */
  paketsizKullanimFiyati?: string;
  duration?: string;
}

/** A line through a price, and its place above another, are not heard. */
const spoken = (label: string, price?: string) => ({ role: 'img', 'aria-label': `${label}: ${price}` }) as const;

/**
 * The badge flags stay in `prices` and are read from there, while the texts are taken out below.
 */
export function PriceColumn({ isGroup, ids, ...prices }: PackagePrices & { isGroup: boolean; ids: PackageCardIds }) {
  // The empty defaults keep the word "undefined" out of the badge texts.
  const { price, cheapestPrice, paketsizKullanimFiyati, duration, indirimTutari = '', indirimOrani = '' } = prices;
  const styles = useThemedStyle(packageCardStyle);
  const { t } = useAppTranslation();
  // A group whose `cheapestPrice` is missing or empty falls back to `price`; a single package
  // ignores `cheapestPrice`.
  const shownPrice = (isGroup && cheapestPrice) || price;
  // Needs both the flag and the amount. With the flag alone the badge still shows, but the price
  // is read out as plain text because there is nothing to compare it with.
  const isReduced = Boolean(prices.avantajliGosterim && paketsizKullanimFiyati);

  // The label props are spread after the ids, and spreading `false` adds nothing, so an ordinary
  // price keeps its own role.
  return (
    <View style={styles.prices}>
      {prices.indirimliGosterim && (
        <Badge variant="green" text={`${indirimTutari}TL ${t('package.gift')}`} testId={ids.badge('discount')} />
      )}
      {prices.avantajliGosterim && (
        <>
          <Badge
            variant="green"
            text={`%${indirimOrani} ${t('packages.advantageous.title')}`}
            testId={ids.badge('advantage')}
          />
          <Text
            variant="xs"
            color="accentText"
            style={styles.crossedOut}
            {...ids.text('priceWithoutPackage')}
            {...(isReduced && spoken(t('packages.price.without'), paketsizKullanimFiyati))}
          >
            {paketsizKullanimFiyati}
          </Text>
        </>
      )}
      {prices.populerGosterim && (
        <Badge variant="orange" text={t('packages.popular.title')} testId={ids.badge('popular')} />
      )}
      <Text
        font="SpaceGroteskBold"
        variant="lg"
        color="accentText"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.price}
        {...ids.text('price')}
        {...(isReduced && spoken(t('packages.price.with'), shownPrice))}
      >
        {shownPrice}
      </Text>
      {isGroup && (
        <Text variant="xxs" color="body500" {...ids.text('startingPriceLabel')}>
          {t('packages.startingprice')}
        </Text>
      )}
      <Text variant="xs" color="accentText" {...ids.text('duration')}>
        {duration}
      </Text>
    </View>
  );
}
