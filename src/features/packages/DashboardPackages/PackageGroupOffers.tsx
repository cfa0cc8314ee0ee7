/*
 * Draws a horizontal strip of package group cards on the dashboard. Titles and order come from the
 * content, prices from the catalogue groups passed in, and the two are joined by equal titles. A
 * press stores the card's group and opens the detail screen, which shows that group's packages.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Strip } from '@/components/Strip/Strip';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { getOrderedItems } from '@/services/content/getOrderedItems';
import { LIRA_SUFFIX } from '@/services/format';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch } from '@/store/hooks';

import { setSelectedCommercialPackageGroup, type PackageGroup } from '../packagesSection';
import { dashboardPackagesStyle } from './dashboardPackagesStyle';

/** The content names the cards; each finds its group in the catalogue by that title. */
export function PackageGroupOffers({ groups }: { groups: PackageGroup[] }) {
  const screen = useScreenPart();
  const { spacing } = useResponsive();
  const { lang } = useAppTranslation();

  // The snap interval of 175 is the card's width of 157 plus the gap of 18, so a change to either
  // figure must be made here too. The title match is exact: a difference in case or spacing leaves
  // the card without a group.
  return (
    <Strip
      {...ElementIDs.list(screen, 'noActivePackages')}
      gap={spacing(18)}
      snapToInterval={spacing(175)}
      data={getOrderedItems('homepage.packages', lang)}
      renderItem={({ item: { title }, index }) => (
        <GroupOffer id={index} title={title} group={groups.find(({ groupTitle }) => groupTitle === title)} />
      )}
    />
  );
}

/**
 * A card whose group is not found, or not yet loaded, still shows its title, but without a price.
 */
function GroupOffer({ id, title, group }: { id: number; title?: string; group?: PackageGroup }) {
  const styles = useThemedStyle(dashboardPackagesStyle);
  const screen = useScreenPart();
  const dispatch = useAppDispatch();
  const { t } = useAppTranslation();
  // The index keeps the ids of the cards apart: part 'Price' of the first card ends in 'Price_0'.
  const idsOf = (part: string) => ElementIDs.text(screen, `noActivePackagesItem${part}_${id}`);

  function open() {
    // Without a group there is nothing to show on the next screen, so the press does nothing.
    if (!group) return;
    dispatch(setSelectedCommercialPackageGroup(group));
    navigate(ScreenNames.CommercialPackageDetail);
  }

  // Turkish notation turns 1250.5 into 1.250,5 before the suffix is added. A missing price and a
  // price of 0 both leave the line blank.
  return (
    <TouchableOpacity id={`${screen}_noActivePackages_button`} style={styles.offer} onPress={open}>
      <Text font="DMSansMedium" style={styles.offerTitle} {...idsOf('Title')}>
        {title}
      </Text>
      <Text font="SpaceGroteskBold" variant="lg" color="accentText" style={styles.price} {...idsOf('Price')}>
        {group?.cheapestPrice ? group.cheapestPrice.toLocaleString('tr-TR') + LIRA_SUFFIX : ''}
      </Text>
      <Text variant="xs" color="body500" {...idsOf('Quantity')}>
        {t('packages.startingprice')}
      </Text>
    </TouchableOpacity>
  );
}
