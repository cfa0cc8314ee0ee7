/*
 * Shows the priority offers as a horizontal strip of cards on the dashboard. The offers are read
 * through readCatalogue, each card passes its offer to useOpenPackage, and the header link leads
 * to the full catalogue. The section draws nothing at all until there is an offer to show.
 */
import { View } from 'react-native';

import { fixedID } from '@/components/elementIds/elementIds';
import { useRead } from '@/components/screenHooks/useRead';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Strip } from '@/components/Strip/Strip';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { readCatalogue } from '../packageReplies';
import { packagesService } from '../packagesService';
import { PACKAGE_TAB_INDEX } from '../packageTabs';
import { getPriceText } from '../packageTexts';
import { useOpenPackage } from '../useOpenPackage';
import { CARD_GAP, CARD_WIDTH, nonLoginDashboardPackagesStyle } from './nonLoginDashboardPackagesStyle';

/**
 * One card plus the gap after it, 140 + 8 = 148, so that each snap moves the strip on by one card.
 */
const STEP = CARD_WIDTH + CARD_GAP;

/** The packages that the server wants seen first, for guests and for members who own none. */
export function NonLoginDashboardPackages() {
  const styles = useThemedStyle(nonLoginDashboardPackagesStyle);
  const { t } = useAppTranslation();
  const openPackage = useOpenPackage();
  // Only the value is taken from the read, so loading and failure are not told apart here: without
  // a value, both leave the section hidden. The read takes no argument, hence the undefined.
  const offers = useRead(packagesService.endpoints.getPriorityPackagesNonLogin, undefined, readCatalogue, {
    cached: true,
  }).value;

  // Covers a value that is not there as well as an empty list, and removes the header too, so no
  // title stands over an empty strip. It has to come after the hooks, which React needs to run in
  // the same order on every render.
  if (!offers?.length) return null;
  return (
    <View style={styles.section}>
      <SectionHeader
        title={t('common.packages')}
        titleIds={fixedID('nonLoginPackagesTitle')}
        link={{
          label: t('common.seeall'),
          ids: fixedID('nonLoginPackagesSeeAll'),
          // The link opens the individual half whatever the cards contain.
          onPress: () => navigate(ScreenNames.Packages, { tabIndex: PACKAGE_TAB_INDEX.individual }),
        }}
      />
      <Strip
        {...fixedID('nonLoginPackagesList')}
        gap={CARD_GAP}
        snapToInterval={STEP}
        decelerationRate="fast"
        data={offers}
        renderItem={({ item, index }) => (
          <TouchableOpacity
            {...fixedID(`nonLoginPackageCard_${index}`)}
            activeOpacity={0.8}
            style={styles.card}
            onPress={() => openPackage(item)}
          >
            <Text
              font="DMSansMedium"
              numberOfLines={2}
              adjustsFontSizeToFit
              minimumFontScale={0.8}
              {...fixedID(`nonLoginPackageTitle_${index}`)}
            >
              {item.paketAdi}
            </Text>
            <Text
              font="SpaceGroteskBold"
              variant="lg"
              color="accentText"
              numberOfLines={1}
              adjustsFontSizeToFit
              {...fixedID(`nonLoginPackagePrice_${index}`)}
            >
              {getPriceText(item.paketFiyati)}
            </Text>
          </TouchableOpacity>
        )}
      />
    </View>
  );
}
