/*
 * Lists the packages of the selected individual group as cards. The group, its packages and the
 * header title come from one hook, GroupPackages handles the layout together with the unread
 * state, and a press hands the whole offer to useOpenPackage, which takes over from there.
 */
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { ScreenNames } from '@/navigation/screenNames';

import { useIndividualPackageGroupDetail } from '../catalogue/usePackageGroupDetail';
import { getDurationText, getPriceText } from '../packageTexts';
import { GroupPackages } from '../parts/GroupPackages';
import { PackageCard } from '../parts/PackageCard/PackageCard';
import { useOpenPackage } from '../useOpenPackage';
import { usePackageEvents } from '../usePackageEvents';

/** The packages of a group for persons, each of which leads to its own page. */
export function IndividualPackageGroupDetail() {
  const { packageGroup, packages, unread, getHeaderTitle } = useIndividualPackageGroupDetail();
  const openPackage = useOpenPackage();
  // Called for what the hook does itself; the reporter it returns is not needed here. The ||
  // fallback covers a group that is not there yet as well as one with an empty title.
  usePackageEvents(packageGroup?.groupTitle || 'Paket Grubu');

  return (
    <ScreenWrapper screenName={ScreenNames.IndividualPackageGroupDetail} headerProps={{ title: getHeaderTitle() }}>
      <GroupPackages
        prompt={packageGroup?.selectText}
        packages={packages}
        unread={unread}
        renderCard={offer => (
          <PackageCard
            key={offer.id}
            title={offer.paketAdi}
            price={getPriceText(offer.paketFiyati)}
            productList={offer.urunList}
            duration={getDurationText(offer)}
            onPress={() => openPackage(offer)}
          />
        )}
      />
    </ScreenWrapper>
  );
}
