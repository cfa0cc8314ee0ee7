/*
 * Draws the last look at a package order before it is bought. The sum is worked out here and
 * shared by the rows and the Summary, which supplies the profile and today's date when it asks for
 * the rows. The buy callback hands the same order to usePackagePurchase, along with the function
 * that shows a refusal.
 */
import { useEffect } from 'react';

import type { UserProfileResponse } from '@/features/auth/authTypes';
import type { Translate } from '@/services/translations/i18n';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { maskPhoneNumber } from '../masks';
import { usePackagePurchase } from '../package/usePackagePurchase';
import type { PackageOrder } from '../paymentRoutes';
import { Summary } from '../summary/Summary';
import { box, memberAsParty, partyRows, paymentText, row, sumOf, sumRows, type Sum } from '../summary/summaryRows';
import { PackagePurchaseIDs as IDs } from './PackagePurchaseIDs';

/** A connection that breaks after the payment must not keep the member from learning of it. */
const fetchResultPage = () => void import('../PackageResult/PackageResult').catch(() => {});

/**
 * While there is no profile the phone number is masked from an empty text instead of failing. The
 * report date is listed only for an offer that demands one, though the order carries a date in
 * either case.
 */
const summaryFields = (
  order: PackageOrder,
  sum: Sum | undefined,
  profile: UserProfileResponse | undefined,
  today: string,
  t: Translate,
) => [
  ...partyRows('name', memberAsParty(profile)),
  row('phoneNumber', 'Telefon Numarası', maskPhoneNumber(profile?.contactInformation?.cellPhone ?? '')),
  box('packageType', 'Paket Türü', order.offer.paketAdi, 1),
  box('paymentOption', 'Ödeme Yöntemi', paymentText(order, t)),
  ...sumRows(sum),
  ...(order.offer.ilkRaporUretimiZorunlu
    ? [row('firstReportDate', 'İlk Rapor Üretim Tarihi', order.firstReportDate)]
    : []),
  row('transactionDate', 'İşlem Tarihi', today),
];

export function PackageSummaryStep({ order }: { order: PackageOrder }) {
  const { t } = useAppTranslation();
  const { handlePackagePurchaseComplete } = usePackagePurchase(order);
  const { paketAdi, paketKodu, paketFiyati } = order.offer;
  const sum = sumOf(order, paketFiyati);

  // The void in fetchResultPage makes it return undefined, as an effect may return nothing but a
  // cleanup.
  useEffect(fetchResultPage, []);

  // The product keeps the offer's name as it is, while the contract's product falls back to
  // 'Paket' when that name is missing or empty.
  return (
    <Summary
      sum={sum}
      rowsOf={(profile, today) => summaryFields(order, sum, profile, today, t)}
      packageCode={String(paketKodu)}
      needsAgreements
      events={{ product: paketAdi, productOfContract: paketAdi || 'Paket' }}
      buy={(_, showRefusal) => handlePackagePurchaseComplete(order, showRefusal)}
      button={{ title: t('common.confirm.button'), ...IDs.confirmButton }}
    />
  );
}
