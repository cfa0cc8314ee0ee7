/*
 * Shows one selected package with its introduction, key figures and products, above a button that
 * buys it. The hook supplies the package, the state of the read that is still outstanding, and two
 * sheets that can interrupt a purchase. While that read is unfinished or has failed, the figures
 * are withheld and buying is disabled, so nobody buys on terms that may not be their own. Without
 * a selected package, a notice takes the place of the whole page.
 */
import { View } from 'react-native';

import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { ReadState } from '@/components/ReadState/ReadState';
import type { Read } from '@/components/screenHooks/useRead';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { SaleablePackage } from '../packageTypes';
import { BuyButton } from '../parts/BuyButton';
import { NoPackageChosen } from '../parts/NoPackageChosen';
import { PackageInfoCard } from '../parts/PackageInfoCard';
import { packagePageStyle } from '../parts/packagePageStyle';
import { ProductCard } from '../parts/ProductCard/ProductCard';
import { IndividualPackageDetailIDs as IDs } from './IndividualPackageDetailIDs';
import { individualPackageDetailStyle } from './individualPackageDetailStyle';
import { NoCreditHistorySheet } from './NoCreditHistorySheet';
import { infoCardsOf, introductionOf } from './packageDetailRules';
import { useIndividualPackageDetail } from './useIndividualPackageDetail';

/** The selected package: what it costs, what it holds, and the way to buy it. */
export function IndividualPackageDetail() {
  const { t, c } = useAppTranslation();
  const { offer, unread, warningSheet, ownershipSheet, buy, buyDespiteWarning } = useIndividualPackageDetail();
  // This return must stay below the hooks: they have to run in the same order whether or not a
  // package is selected.
  if (!offer) return <NothingSelected />;

  // An unread value of undefined means that the terms are there; any read object, whether loading
  // or failed, keeps the button disabled. A package without a name leaves the header to its
  // default.
  return (
    <ScreenWrapper
      screenName={ScreenNames.IndividualPackageDetail}
      headerProps={offer.paketAdi ? { title: offer.paketAdi } : undefined}
      stickyFooterComponent={<BuyButton disabled={unread !== undefined} onPress={buy} />}
    >
      <PackageContents offer={offer} unread={unread} />
      <NoCreditHistorySheet sheet={warningSheet} onContinue={buyDespiteWarning} />
      <NoticeSheet
        sheet={ownershipSheet}
        iconName="infoMessageWhite"
        backgroundColor="primary"
        title={t('common.nonloginpackagepurchase')}
        subTitle={c('common.nonloginpackagepurchase').desc}
        buttonTitle={t('common.okey.button')}
      />
    </ScreenWrapper>
  );
}

/**
 * Only the figures wait for the member's own terms. The introduction and the product list are
 * drawn from the package at once.
 */
function PackageContents({ offer, unread }: { offer: SaleablePackage; unread?: Read<unknown> }) {
  const { page, cards } = useThemedStyle(packagePageStyle);
  const translation = useAppTranslation();
  const infoCards = infoCardsOf(offer, translation);

  // The placeholder has the same cards under the same titles, so the products below don't jump
  // when the figures arrive. Products are keyed by position, which also copes with a repeated or
  // missing product id.
  return (
    <View style={page}>
      <Text {...IDs.infoText} font="DMSansMedium" variant="md">
        {introductionOf(offer, translation)}
      </Text>
      {unread ? (
        <ReadState compact read={unread} placeholder={<InfoCards cards={infoCards.map(withoutFigure)} />} />
      ) : (
        <InfoCards cards={infoCards} />
      )}
      <View style={cards}>
        <Text {...IDs.packageDetailTitle} role="heading" font="SpaceGroteskMedium" variant="lg">
          Paket İçeriği
        </Text>
        {offer.urunList?.map(({ urunId, urunGosterimAdi, aciklama, ucretsiz }, index) => (
          <ProductCard key={index} id={urunId} title={urunGosterimAdi} subtitle={aciklama} free={ucretsiz} />
        ))}
      </View>
    </View>
  );
}

/**
 * Taken from the rule's return value, so that the cards follow any change made there.
 */
type InfoCard = ReturnType<typeof infoCardsOf>[number];

/** Keeps the card's place until the member's own terms are there. */
const withoutFigure = ({ title }: InfoCard): InfoCard => ({ title, subTitle: '\u00A0' });

/**
 * The position serves as key and as id part, so reordering the cards changes their element ids.
 */
function InfoCards({ cards }: { cards: InfoCard[] }) {
  const styles = useThemedStyle(individualPackageDetailStyle);

  return (
    <View style={styles.infoCards}>
      {cards.map((card, index) => (
        <PackageInfoCard key={index} idKey={index} {...card} />
      ))}
    </View>
  );
}

/**
 * Keeps the same screen name as the full page but has no buy button, since there is nothing to
 * buy.
 */
function NothingSelected() {
  const { page } = useThemedStyle(packagePageStyle);

  return (
    <ScreenWrapper screenName={ScreenNames.IndividualPackageDetail}>
      <View style={page}>
        <NoPackageChosen />
      </View>
    </ScreenWrapper>
  );
}
