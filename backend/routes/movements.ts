/*
 * Serves two filtered lists: movements reported about the member, and the member's purchases.
 * Movements are filtered and cut to a count in their stored order. Purchases are filtered, cut to
 * the latest ones, sorted as asked and then paged; that sequence decides which rows a page shows.
 */
import dayjs from 'dayjs';

import type { LastTransactionRequest, LastTransactionResponse } from '@/features/dashboard/dashboardTypes';
import * as Wire from '@/features/operations/financialMovementsTypes';
import { PaymentOptionCode } from '@/features/payment/paymentCodes';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted } from '../envelope';
import { between, latest, mentions, pageOf } from '../search';
import { productIdsOf } from '../world/prices';
import type { Purchase } from '../world/purchases';

const LONG_DAY = new Intl.DateTimeFormat('tr-TR', { dateStyle: 'long' });

/** By the last word of a movement's type. */
const ACCOUNTING_TYPES: Partial<Record<string, string>> = {
  BASVURU: '0',
  ACILIS: '1',
  KAPANIS: '2',
  GECIKME: '3',
  TAKIP: '4',
  BORC: '5',
};
/**
 * Looks at what follows the last underscore: 'KREDI_BORC' gives 'BORC' and so '5'. A word without
 * an entry gives '7'.
 */
const accountingTypeOf = (type: string) => ACCOUNTING_TYPES[type.split('_').at(-1) ?? ''] ?? '7';

const ALL = 'TUMU';

const PRODUCTS_BY_REPORT_TYPE: Partial<Record<string, number[]>> = {
  VELTORA_KREDI_NOTU: productIdsOf('veltoraCreditScore'),
  NOTLU_RISK_RAPORU: productIdsOf('riskReport'),
  CEK_RAPORU: productIdsOf('checkReport'),
  KAREKODLU_CEK_RAPORU: productIdsOf('qrReport'),
};

/**
 * The patterns are anchored at the start, so a code beginning with KAREKODLU_CEK_RAPOR is not also
 * counted under CEK_RAPORU.
 */
const CODES_BY_PACKAGE_TYPE: Partial<Record<string, RegExp>> = {
  PREMIUM: /^PREMIUM/,
  KLASIK: /^KLASIK/,
  RISK_RAPORU_PAKETI: /^(DUZENLI_RISK|RISK_RAPOR)/,
  CEK_RAPORU: /^CEK_RAPOR/,
  KAREKODLU_CEK_RAPORU: /^KAREKODLU_CEK_RAPOR/,
};

/**
 * A payment type without an entry here is shown as 'Kredi Kartı'.
 */
const PAYMENT_KINDS: Partial<Record<string, string>> = {
  [PaymentOptionCode.BALANCE]: 'Bakiye',
  [PaymentOptionCode.PACKAGE]: 'Paket',
  [PaymentOptionCode.BKM]: 'BKM',
};

/** Each takes purchases that stand oldest first. */
const ORDERS: Partial<Record<string, (purchases: Purchase[]) => Purchase[]>> = {
  ISLEM_TARIHINE_GORE_ESKI: purchases => purchases,
  // Sorting is stable, so reversing first puts the newer of two equal amounts ahead: 50 on Monday
  // and 50 on Tuesday come out as Tuesday, Monday. Both methods copy and leave their input as it
  // is.
  TUTARA_GORE_ARTAN: purchases => purchases.toReversed().toSorted((a, b) => a.amount - b.amount),
  TUTARA_GORE_AZALAN: purchases => purchases.toReversed().toSorted((a, b) => b.amount - a.amount),
};

function isOfType({ productId, packageCode }: Purchase, { raporTuru, paketTuru }: Wire.FinancialMovementsRequest) {
  // A purchase with a productId counts as a report, one without as a package. raporTuru is looked
  // at first, so paketTuru has no effect when both are given; with neither, everything passes.
  if (raporTuru) return productId && (raporTuru === ALL || PRODUCTS_BY_REPORT_TYPE[raporTuru]?.includes(productId));
  if (paketTuru) return !productId && (paketTuru === ALL || CODES_BY_PACKAGE_TYPE[paketTuru]?.test(packageCode));
  return true;
}

/** What the banks have reported about a member, and what the member has bought. */
export function movementRoutes(api: Api) {
  api.member<LastTransactionRequest, LastTransactionResponse>(
    Endpoints.Dashboard.LastTransactions,
    ({ body, member }) => {
      const isInRange = between(body.startDate, body.endDate, 'DDMMYYYY');
      // An accountingType of null lets every type through, because null is itself in the list
      // compared against.
      const found = member.movements.filter(
        ({ type, text, at }) =>
          isInRange(at) &&
          mentions(text, body.searchContext) &&
          [null, accountingTypeOf(type)].includes(body.accountingType),
      );
      // A null movementCount becomes undefined, which makes slice keep everything; passing null on
      // would keep nothing.
      return {
        ...accepted,
        lastFinancialMovementBeans: found.slice(0, body.movementCount ?? undefined).map(({ type, text, at }) => ({
          transactionType: type,
          transaction: text,
          transactionDate: `${LONG_DAY.format(at)} - ${dayjs(at).format('HH:mm')}`,
        })),
      };
    },
  );

  api.member<Wire.FinancialMovementsRequest, Wire.FinancialMovementsResponse>(
    Endpoints.Account.FinancialMovements,
    ({ body, member }) => {
      const isInRange = between(body.baslangicTarihi, body.bitisTarihi, Wire.PURCHASE_MOMENT);
      // Both bounds are inclusive. A missing one becomes 0 or Infinity.
      const isWithinAmounts = (amount: number) =>
        amount >= (body.minTutar ?? 0) && amount <= (body.maxTutar ?? Infinity);
      const found = member.purchases.filter(it => isInRange(it.at) && isWithinAmounts(it.amount) && isOfType(it, body));
      // The limit is 10 when the flag is set; otherwise the flag's own falsy value is handed on.
      // Since the cut precedes the ordering, sorting by amount rearranges the ten kept purchases
      // and does not look for the ten dearest.
      const kept = latest(found, body.sonHareketleriGetir && 10);
      // An order without an entry falls back to newest first.
      const purchases = ORDERS[body.order]?.(kept) ?? kept.toReversed();
      return {
        ...accepted,
        finansalHareketList: pageOf(purchases, body.sayfaNo, Wire.PURCHASES_ON_A_PAGE).map(
          ({ at, name, amount, paymentType }) => ({
            islemiBitisTarihi: dayjs(at).format(Wire.PURCHASE_MOMENT),
            paketGosterimAdi: name,
            kanal: 'Mobil',
            toplamTutar: amount,
            odemeSekli: PAYMENT_KINDS[paymentType] ?? 'Kredi Kartı',
          }),
        ),
      };
    },
  );
}
