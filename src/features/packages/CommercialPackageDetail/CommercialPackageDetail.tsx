/*
 * Lists the packages of the chosen group as selectable cards above a buy button. The catalogue
 * hook supplies the group and its packages; the choice hook tells which one is picked and handles
 * picking and buying. A press on a card stores the pick, which comes back as the highlighted card
 * and enables the button.
 */
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { ScreenNames } from '@/navigation/screenNames';
import { LIRA_SUFFIX } from '@/services/format';

import { useCommercialPackageDetail } from '../catalogue/usePackageGroupDetail';
import { getDurationText, getPriceText } from '../packageTexts';
import type { SaleablePackage } from '../packageTypes';
import { BuyButton } from '../parts/BuyButton';
import { GroupPackages } from '../parts/GroupPackages';
import { PackageGroupCard } from '../parts/PackageGroupCard/PackageGroupCard';
import { useCommercialPackageChoice } from './useCommercialPackageChoice';

/** The packages of a group for companies, of which the member picks one to buy. */
export function CommercialPackageDetail() {
  const { packageGroup, packages, unread, getHeaderTitle } = useCommercialPackageDetail();
  const { isGuest, picked, pick, buy } = useCommercialPackageChoice(packageGroup?.groupTitle, packages);

  // Only a null or undefined unit price is left out: a price of 0 still gets its text. Guests see
  // the cards but can't pick one.
  const renderCard = (offer: SaleablePackage) => (
    <PackageGroupCard
      key={offer.id}
      title={offer.paketAdi}
      description={getDurationText(offer)}
      duration={getDurationText(offer)}
      unitPrice={offer.birimFiyati == null ? undefined : `${offer.birimFiyati}${LIRA_SUFFIX}`}
      price={getPriceText(offer.paketFiyati)}
      productList={offer.urunList}
      isSelected={offer.id === picked?.id}
      disabled={isGuest}
      onPress={() => pick(offer)}
    />
  );

  // A member needs a pick before the button works. For a guest it stays enabled, since buying
  // leads to the login first. Without a group there is no button.
  return (
    <ScreenWrapper
      screenName={ScreenNames.CommercialPackageDetail}
      headerProps={{ title: getHeaderTitle() }}
      stickyFooterComponent={packageGroup && <BuyButton disabled={!isGuest && !picked} onPress={buy} />}
    >
      <GroupPackages
        isChoice
        prompt={packageGroup?.selectText}
        packages={packages}
        unread={unread}
        renderCard={renderCard}
      />
    </ScreenWrapper>
  );
}
