/*
 * Tells the client how a report or a package can be paid for, before any money moves. The handlers
 * look up a price, the member's balance and packages, or the kind of card, and turn these into
 * options, a recommendation, instalments and agreement texts. None of them changes the member, so
 * they may be called in any order and repeated.
 */
import type { AgreementResponse } from '@/features/auth/authTypes';
import type { KrsQueryResponse } from '@/features/packages/packageTypes';
import { PaymentOptionCode } from '@/features/payment/paymentCodes';
import type * as Wire from '@/features/payment/paymentTypes';
import { Endpoints } from '@/services/endpoints';
import { formatExactLiras } from '@/services/format';

import type { Api } from '../api';
import { accepted, refused } from '../envelope';
import { AGREEMENTS } from '../world/agreements';
import { kindOfCard } from '../world/cards';
import { CATALOGUE } from '../world/catalogue';
import type { Member } from '../world/members';
import { packagesHolding } from '../world/packages';
import { SINGLE_REPORTS } from '../world/prices';
import { newestReport } from '../world/reports';

const { Account, Metadata, Packages, Payment } = Endpoints;
const { BALANCE, BKM, CREDIT_CARD, PACKAGE } = PaymentOptionCode;

/**
 * Every sale lists all of these, whatever the member's means; `recommendedFor` only picks the one
 * to suggest.
 */
const OPTIONS = {
  [PACKAGE]: 'Paketinden Öde',
  [BALANCE]: 'Bakiye',
  [CREDIT_CARD]: 'Banka & Kredi Kartı',
  [BKM]: 'BKM',
};

/**
 * A package with a use left comes first, then a balance that covers the whole price, then the
 * card. At a price of 50, a balance of 50 gives BALANCE and 49.99 gives CREDIT_CARD. BKM is never
 * suggested.
 */
function recommendedFor(member: Member, productId: number, price: number) {
  if (packagesHolding(member, productId).some(({ product }) => product.remainingCount > 0)) return PACKAGE;
  return member.balance >= price ? BALANCE : CREDIT_CARD;
}

/**
 * Gives a package the same `price` and `packageCode` fields that a single report has, so the
 * options handler can treat both alike. A code that is not in the catalogue gives undefined, which
 * becomes a refusal there.
 */
function packageOnSale(packageCode: string) {
  const offer = CATALOGUE.find(({ paketKodu }) => paketKodu === packageCode);
  return offer && { packageCode, price: offer.paketFiyati };
}

/** What can pay for a report or a package. `purchaseRoutes` takes the payment. */
export function paymentRoutes(api: Api) {
  api.member<object, Wire.UserBalanceResponse>(Account.UserBalance, ({ member: { balance } }) => ({
    ...accepted,
    balance,
    balanceFormatted: formatExactLiras(balance),
  }));

  api.member<Wire.PaymentOptionsRequest, Wire.PaymentOptionsResponse>(Payment.Options, ({ body, member }) => {
    // A `productId` decides for a single report even if a package code is sent too.
    const sold = body.productId ? SINGLE_REPORTS[body.productId] : packageOnSale(body.packageCode);
    if (!sold) return refused('E402', 'Bu ürün şu anda satışta değil.', 'This product is not on sale.');
    return {
      ...accepted,
      paymentOptionsList: Object.entries(OPTIONS).map(([paymentOption, paymentOptionDesc]) => ({
        paymentOption,
        paymentOptionDesc,
        amount: sold.price,
        packageCode: sold.packageCode,
      })),
      recommendedPaymentOption: recommendedFor(member, Number(body.productId), sold.price),
      threeDsecureShow: true,
    };
  });

  api.member<{ productId: string }, Wire.UsablePackagesResponse>(Payment.Packages, ({ body, member }) => ({
    ...accepted,
    packageList: packagesHolding(member, Number(body.productId)).map(({ owned, product }) => ({
      packageCode: owned.packageCode,
      packageSaleId: owned.packageSaleId,
      productId: product.productId,
      productName: owned.packageName,
      remainingUsageCount: product.remainingCount,
      endDate: owned.endDate?.slice(0, 10),
    })),
  }));

  // Products with a total of 0 are left out, but a used-up one, say 0 left of 5, is still listed.
  // A sale id the member does not own gives an empty list, not a refusal.
  api.member<{ paketSatisId: number }, Wire.ProductUsage>(Packages.GetProductUsageInfo, ({ body, member }) => ({
    ...accepted,
    paketKullanimList: member.packages
      .filter(owned => owned.packageSaleId === body.paketSatisId)
      .flatMap(owned => owned.products.filter(product => product.totalCount > 0))
      .map(product => ({ urunAdi: product.productName, kalanToplamAdet: product.remainingCount })),
  }));

  // Whoever has no credit history is warned before buying the advisor.
  api.member<object, KrsQueryResponse>(Payment.KrsQuery, ({ member }) => ({
    ...accepted,
    consultingExists: !member.company && !newestReport(member),
  }));

  // Debit cards need the 3-D Secure step and foreign ones are refused outright; the remaining
  // kinds may go without it. `kindOfCard` gets the last four digits here but `kartNo` in the next
  // handler, so it has to cope with both.
  api.member<Wire.ThreeDRequiredRequest, Wire.ThreeDRequiredResponse>(Payment.ThreeDRequired, ({ body }) => {
    const kind = kindOfCard(body.lastFourNumber);
    if (kind !== 'foreign') return { ...accepted, isRequired: kind === 'debit' };
    return refused('K100', 'Yurt dışı kartlarla ödeme alınamıyor. Lütfen başka bir kart deneyiniz.');
  });

  // Only an ordinary card may pay in up to three instalments. The others get the single entry '1',
  // which means paying at once, and no kind of card is refused here.
  api.member<Wire.InstallmentDetailRequest, Wire.InstallmentDetailResponse>(Payment.InstallmentDetail, ({ body }) => {
    const counts = kindOfCard(body.kartNo) === 'ordinary' ? ['1', '2', '3'] : ['1'];
    return { ...accepted, taksitBilgiBean: { taksitListesi: counts.map(taksitSayisi => ({ taksitSayisi })) } };
  });

  // The texts are functions of the package code, kept by agreement type. An unknown type skips the
  // call and ends in the E404 refusal.
  api.open<Partial<Wire.PurchaseAgreementRequest>, AgreementResponse>(Metadata.Agreement, ({ body }) => {
    const agreementContent = AGREEMENTS[body.agreementType ?? '']?.(body.packageCode);
    return agreementContent ? { ...accepted, agreementContent } : refused('E404', 'Sözleşme bulunamadı.');
  });
}
