import { formatDateNoDots } from '@/features/packages/packageDates';
import type { PackagePurchaseRequest } from '@/features/packages/packageTypes';

import type { PackageOrder } from '../paymentRoutes';
import type { ApprovedForm, CardRecord } from '../paymentTypes';
import { cardFields, installmentCount, payingCard } from '../sale/cardFields';

/** The bank's form counts a single payment as 1, the sale as 0. */
const packageCardFields = (card: CardRecord) => ({
  ...cardFields(card),
  taksitSayisi: installmentCount(card) > 1 ? installmentCount(card) : 0,
});

function approvalFields({ transactionId, siparisNo, kodDegerList }: ApprovedForm, isByCard: boolean) {
  const threeDResponseParams = { kodDegerList };
  return isByCard
    ? { odemeModel: '3d' as const, transactionId, threeDResponseParams }
    : { threeDResponseParams, siparisNo };
}

/** The request that buys a package, however it is paid for. */
export function buildPackagePurchaseRequest(order: PackageOrder, approval?: ApprovedForm): PackagePurchaseRequest {
  const { offer, invoiceAddress, firstReportDate } = order;
  const card = payingCard(order);

  return {
    paketKodu: String(offer.paketKodu),
    odemeSekli: order.selectedPaymentMethod.paymentOption,
    adres: invoiceAddress.address,
    il: invoiceAddress.city,
    ilce: invoiceAddress.district,
    postaKodu: '',
    kvkkFollowerExplicitConsentTextClicked: true,
    ...(offer.ilkRaporUretimiZorunlu && {
      tarihZorunlu: true,
      ilkRaporUretimTarihi: formatDateNoDots(firstReportDate),
    }),
    ...(card && packageCardFields(card)),
    ...(approval && approvalFields(approval, card !== undefined)),
  };
}
