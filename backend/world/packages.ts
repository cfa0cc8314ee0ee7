import { PACKAGE_DATE_PATTERN } from '@/features/packages/packageDates';
import type { MyPackage, MyPackageProduct } from '@/features/packages/packageTypes';
import { dayjs } from '@/services/calendar';

import { CATALOGUE } from './catalogue';
import type { Member } from './members';
import { addMemberPart } from './parts';
import { aReportSchedule, type ReportSchedule } from './reportSchedules';

/** Reads a package's start or end. */
export const momentOf = (text: string) => dayjs(text, PACKAGE_DATE_PATTERN);

export interface OwnedPackage extends MyPackage {
  products: Required<MyPackageProduct>[];
  /** Only a package of regular reports has one. */
  schedule?: ReportSchedule;
}

interface History {
  boughtDaysAgo?: number;
  /** The uses left, by product code; all of them for a product that is not named. */
  left?: Record<number, number>;
  /** DDMMYYYY; the day of the purchase unless given. */
  firstReportDate?: string;
}

let lastSaleId = 7_300_000;

/** A package of the catalogue in a member's hands: `anOwnedPackage('KLASIK', { left: { 9: 1 } })`. */
export function anOwnedPackage(packageCode: string, history: History = {}): OwnedPackage {
  const { boughtDaysAgo = 30, left = {}, firstReportDate } = history;
  const sold = CATALOGUE.find(({ paketKodu }) => paketKodu === packageCode);
  if (!sold) throw new Error(`The catalogue has no package "${packageCode}".`);
  const start = dayjs().subtract(boughtDaysAgo, 'day');
  return {
    id: sold.id,
    packageCode,
    packageName: sold.paketAdi,
    packageSaleId: ++lastSaleId,
    userType: sold.paketGosterimYeri,
    packageType: '1',
    startDate: start.format(PACKAGE_DATE_PATTERN),
    endDate: start.add(Number(sold.paketSuresi), 'month').endOf('day').format(PACKAGE_DATE_PATTERN),
    regularReportExists: sold.ilkRaporUretimiZorunlu,
    schedule: sold.ilkRaporUretimiZorunlu
      ? aReportSchedule(sold, firstReportDate ?? start.format('DDMMYYYY'))
      : undefined,
    products: (sold.urunList ?? []).map(({ urunId, urunGosterimAdi, urunTipi, urunAdetSure }) => {
      const totalCount = urunTipi === 'ADET' ? Number(urunAdetSure) : 0;
      const usableCount = left[urunId] ?? totalCount;
      return { productId: urunId, productName: urunGosterimAdi, totalCount, usableCount, remainingCount: usableCount };
    }),
  };
}

/** The reports that a new member makes for free in the first days, as the welcome campaign promises. */
export const welcomePackage = (): OwnedPackage => ({
  ...anOwnedPackage('MINI', { boughtDaysAgo: 0 }),
  packageName: 'İlk 3 Gün Bizden',
  endDate: dayjs().add(3, 'day').endOf('day').format(PACKAGE_DATE_PATTERN),
});

export const personalPackages = () => [
  anOwnedPackage('KLASIK', { boughtDaysAgo: 130, left: { 3: 4, 9: 3 } }),
  anOwnedPackage('MINI', { boughtDaysAgo: 160, left: { 3: 1, 9: 1 } }),
];

export const companyPackages = () => [
  anOwnedPackage('RISK_RAPOR_50', { boughtDaysAgo: 95, left: { 4: 32 } }),
  anOwnedPackage('KAREKODLU_CEK_RAPOR_250', { boughtDaysAgo: 340, left: { 21: 41, 3: 0 } }),
];

export const runningPackages = ({ packages }: Member) =>
  packages.filter(({ endDate }) => momentOf(endDate).isAfter(dayjs()));

/** The member's running packages that hold a product, used up or not, each beside it; the first to end comes first. */
export const packagesHolding = (member: Member, productId: number) =>
  runningPackages(member)
    .flatMap(owned =>
      owned.products.filter(product => product.productId === productId).map(product => ({ owned, product })),
    )
    .sort((a, b) => momentOf(a.owned.endDate).diff(momentOf(b.owned.endDate)));

/** Pays for one report from a package. False when no running package of that code has a use of the product left. */
export function spendPackageUse(member: Member, packageCode: string | undefined, productId: number): boolean {
  const paying = packagesHolding(member, productId).find(
    ({ owned, product }) => owned.packageCode === packageCode && product.remainingCount > 0,
  );
  if (!paying) return false;
  paying.product.usableCount = --paying.product.remainingCount;
  return true;
}

declare module './members' {
  interface Member {
    packages: OwnedPackage[];
  }
}

addMemberPart(({ kind, isDemo }) => {
  if (!isDemo) return { packages: [] };
  return { packages: kind === 'company' ? companyPackages() : personalPackages() };
});
