/*
 * Derives what the detail page says about an offer, and whether the offer includes the advisor
 * product, from the offer and the translations alone.
 */
import type { AppTranslation } from '@/services/translations/useAppTranslation';

import { getPriceText, promotionOf } from '../packageTexts';
import { ADVISOR_PRODUCT_ID, type SaleablePackage } from '../packageTypes';

/**
 * An offer without a urunList counts as not holding the advisor.
 */
export const holdsAdvisor = ({ urunList }: SaleablePackage) =>
  Boolean(urunList?.some(({ urunId }) => urunId === ADVISOR_PRODUCT_ID));

export function introductionOf({ id }: SaleablePackage, { t, c }: AppTranslation) {
  const byId: Partial<Record<number, string>> = {
    458403: t('financialcompass.noteadvisor.explanation'),
    458346: t('packages.6monthsregularriskreport.explanation'),
    458345: t('packages.3monthsregularriskreport.explanation'),
    458544: c('packages.minipackage').desc,
  };
  // An id absent from the table gets the classic text. Since ?? only replaces null and undefined,
  // an empty translation would stay empty.
  return byId[id] ?? c('packages.classicpackage').desc;
}

/**
 * Only 'AYLIK' selects the month text; every other period is worded in years.
 */
export const infoCardsOf = (offer: SaleablePackage, { t }: AppTranslation) => [
  {
    title: t('package.packageenddate'),
    subTitle: `${offer.paketSuresi}  ${t(offer.paketSurePeriyod === 'AYLIK' ? 'packages.month' : 'common.year')}`,
  },
  { title: t('package.packageprice'), subTitle: getPriceText(offer.paketFiyati), ...promotionOf(offer) },
];
