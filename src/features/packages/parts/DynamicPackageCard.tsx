/*
 * Shows one package on offer as a gradient card with its name, an optional unit price and its
 * price, all inside one touchable area. The card keeps no state: the parent passes the package,
 * its place and the press handler. Identifiers come from optional functions that are called with
 * the package's id.
 */
import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Icon } from '@/components/Icon/Icon';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { formatPrice, LIRA_SUFFIX } from '@/services/format';

import type { SaleablePackage } from '../packageTypes';

type IdsOfPackage = (id: SaleablePackage['id']) => ElementIdProps;

/**
 * Each function is optional: without it the text is drawn with no identifier, as spreading
 * undefined adds nothing.
 */
export interface PackageCardIds {
  getPackageCardTitle?: IdsOfPackage;
  getPackageCardUnitPrice?: IdsOfPackage;
  getPackageCardPrice?: IdsOfPackage;
}

interface DynamicPackageCardProps extends PackageCardIds {
  pkg: SaleablePackage;
  /** Its place in the strip: neighbours differ in colour. */
  index: number;
  /**
   * Gets no package, so the parent has to bind the one that this card shows.
   */
  onPress: () => void;
}

/**
 * Shared by the three texts of the card; their size is set on each one.
 */
const LIGHT = { font: 'DMSansMedium', color: 'secondaryText' } as const;

/** A package on offer, in the strip under a report. It brings the gap to its right. */
export function DynamicPackageCard({ pkg, index, onPress, ...ids }: DynamicPackageCardProps) {
  const styles = useThemedStyle(dynamicPackageCardStyle);

  // Even places are blue and odd ones navy: 0 blue, 1 navy, 2 blue. The unit price is left out
  // when it is null or undefined, while a 0 would still be shown.
  return (
    <Picture name={index % 2 ? 'navyGradient' : 'blueGradient'} style={styles.card}>
      <TouchableOpacity onPress={onPress} style={styles.content}>
        <View style={styles.titleRow}>
          <Text {...ids.getPackageCardTitle?.(pkg.id)} {...LIGHT} variant="md" numberOfLines={3} style={styles.title}>
            {pkg.paketAdi}
          </Text>
          <View style={styles.arrow}>
            <Icon name="arrowWithBg" size={30} />
          </View>
        </View>
        {pkg.birimFiyati != null && (
          <Text {...ids.getPackageCardUnitPrice?.(pkg.id)} {...LIGHT} variant="xs" style={styles.unitPrice}>
            {`Birim Fiyat: ${pkg.birimFiyati}${LIRA_SUFFIX}`}
          </Text>
        )}
        <Text {...ids.getPackageCardPrice?.(pkg.id)} {...LIGHT} variant="md" style={styles.price}>
          {formatPrice(pkg.paketFiyati)}
        </Text>
      </TouchableOpacity>
    </Picture>
  );
}

/**
 * The content and its title row both grow, so in a card stretched beyond its content the prices
 * sit at the bottom. The title takes the width that the arrow's fixed column leaves.
 */
const dynamicPackageCardStyle = ({ radius }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: { width: responsiveWidth(240), marginRight: spacing(8), borderRadius: radius.sm },
    content: { flexGrow: 1, padding: spacing(16) },
    titleRow: { flexGrow: 1, flexDirection: 'row' },
    title: { flex: 1 },
    arrow: { width: responsiveWidth(40), alignItems: 'flex-end' },
    unitPrice: { marginTop: spacing(8) },
    price: { marginTop: spacing(16) },
  });
