/*
 * Turns an owned package into the texts and figures of its card. The individual and the commercial
 * function each choose one product to speak for the package, then hand it to `figuresOf`, which
 * tells the uses left or, near the end, the time left. Both take the current time as an argument,
 * so one call measures everything against the same moment.
 */
import type { Dayjs } from 'dayjs';

import { clamp } from '@/services/format';

import { readPackageEnd, readPackageStart } from '../../packageDates';
import { ADVISOR_PRODUCT_ID, type MyPackage, type MyPackageProduct } from '../../packageTypes';

const RISK_REPORT = 3;
const FINANCIAL_FIT = 48;

/** A commercial package's products for reports about others. */
const PackageIDs = {
  otherPersonRiskReport: 2,
  otherPersonSecondRiskReport: 4,
  otherPersonCheckReport: 6,
  otherPersonSecondCheckReport: 8,
  otherPersonVeltoraCreditNote: 11,
  otherPersonCheckIndex: 12,
  otherPersonQrCodeCheckReport: 21,
  otherPersonKOSGEBReport: 38,
};

/** What the card of an owned package says. */
export interface Usage {
  title: string;
  /**
   * Absent when the package has no product, as the title is then the package name already.
   */
  subtitle?: string;
  /** The package, or its advisor sessions, will soon be over. */
  needsAttention: boolean;
  percentLeft: number;
  label: string;
  line: string;
}

function endsSoon({ endDate }: MyPackage, now: Date) {
  const end = readPackageEnd(endDate);
  // Whole months are cut, so anything under two months counts, and so does an end that has passed.
  // An unknown end does not.
  return end !== undefined && end.diff(now, 'month') <= 1;
}

/**
 * With several ids the first match in the package's own order wins, not the first id given.
 */
const productOf = ({ products }: MyPackage, ...ids: number[]) =>
  products?.find(({ productId }) => ids.includes(productId));

function timeLeftText(end: Dayjs | undefined, now: Date) {
  if (!end) return '';
  if (!end.isAfter(now)) return 'Paketinizin süresi doldu.';
  const days = end.diff(now, 'day');
  // The third argument keeps the fraction, so that 9.5 hours round to 10 instead of being cut to
  // 9.
  const left = days >= 1 ? `${days} gün` : `${Math.round(end.diff(now, 'hour', true))} saat`;
  return `Paketinizin süresi ${left} sonra bitiyor.`;
}

function lengthText(start: Dayjs | undefined, end: Dayjs | undefined) {
  if (!start || !end) return '';
  const months = end.diff(start, 'month');
  return months > 0 ? `${months} ay` : `${end.diff(start, 'day')} gün`;
}

/** The uses left; the time left for a package that ends soon, or has nothing to count. */
function figuresOf(owned: MyPackage, product: MyPackageProduct | undefined, now: Date) {
  // Without a product both counts fall back to 1, which gives a full bar.
  const usableCount = product?.usableCount ?? 1;
  const totalCount = product?.totalCount ?? 1;
  // A total of zero would divide by zero, so it gives a full bar as well.
  const percentLeft = totalCount ? clamp((100 * usableCount) / totalCount) : 100;
  // Zero uses left is still a known count and is shown as such; only a missing count leads to the
  // time texts.
  if (product?.totalCount && product.usableCount != null && !endsSoon(owned, now)) {
    const line = `${usableCount} adet ${product.productName} hakkınız bulunuyor`;
    return { percentLeft, label: `${usableCount}/${totalCount}`, line };
  }
  const end = readPackageEnd(owned.endDate);
  return {
    percentLeft,
    label: lengthText(readPackageStart(owned.startDate), end),
    line: timeLeftText(end, now),
  };
}

export function describeIndividualUsage(owned: MyPackage, now = new Date()): Usage {
  const risk = productOf(owned, RISK_REPORT);
  const advisor = productOf(owned, ADVISOR_PRODUCT_ID);
  const fit = productOf(owned, FINANCIAL_FIT);
  const isEnding = endsSoon(owned, now);
  const showing = (product?: MyPackageProduct, title = owned.packageName) => ({
    title,
    needsAttention: isEnding,
    ...figuresOf(owned, product, now),
  });

  // The order of these cases is the priority. Time running out comes first, so a risk report hides
  // even the last advisor session.
  if (risk && isEnding) return showing(risk);
  // An unknown count becomes `Infinity` and does not pass for a last session.
  if (advisor && ((advisor.usableCount ?? Infinity) <= 1 || (!risk && !fit))) {
    // The override has to follow the spread, which carries its own `needsAttention`.
    return { ...showing(advisor, advisor.productName), needsAttention: true };
  }
  if (fit && !risk) return showing(fit, fit.productName);
  return showing(risk ?? owned.products?.[0]);
}

export function describeCommercialUsage(owned: MyPackage, now = new Date()): Usage {
  // Risk reports come first, then any listed report, then whatever the package holds first.
  const product =
    productOf(owned, PackageIDs.otherPersonRiskReport, PackageIDs.otherPersonSecondRiskReport) ??
    productOf(owned, ...Object.values(PackageIDs)) ??
    owned.products?.[0];
  return {
    title: product?.productName ?? owned.packageName,
    subtitle: product && owned.packageName,
    needsAttention: endsSoon(owned, now),
    ...figuresOf(owned, product, now),
  };
}
