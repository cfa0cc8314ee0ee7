import { PaymentOptionCode } from '@/features/payment/paymentCodes';

import { CATALOGUE } from './catalogue';
import type { Member } from './members';
import { momentOf } from './packages';
import { addMemberPart } from './parts';
import { SINGLE_REPORTS } from './prices';
import type { Report } from './reports';

const { BALANCE, CREDIT_CARD, PACKAGE } = PaymentOptionCode;

/** One sale to a member: a report, a request for one, or a package. */
export interface Purchase {
  at: Date;
  name: string;
  /** Of the package that was sold, or under which the report is sold singly. */
  packageCode: string;
  /** Absent for a package. */
  productId?: number;
  /** A `PaymentOptionCode`. */
  paymentType: string;
  /** In lira; 0 when a package has paid. */
  amount: number;
}

function reportPurchase({ packages }: Member, { productId, createdAt: at }: Report, index: number): Purchase[] {
  const sold = SINGLE_REPORTS[productId];
  if (!sold) return [];
  const isFromPackage = packages.some(
    ({ startDate, products }) =>
      momentOf(startDate).isBefore(at) && products.some(product => product.productId === productId),
  );
  const paymentType = isFromPackage ? PACKAGE : index % 3 ? CREDIT_CARD : BALANCE;
  const { name, packageCode, price } = sold;
  return [{ at, productId, paymentType, name, packageCode, amount: isFromPackage ? 0 : price }];
}

/** What a member has paid for the reports and packages that they start with. */
export function pastPurchasesOf(member: Member): Purchase[] {
  const packages = member.packages.map(({ packageCode, packageName: name, startDate }) => ({
    at: momentOf(startDate).toDate(),
    name,
    packageCode,
    paymentType: CREDIT_CARD,
    amount: CATALOGUE.find(({ paketKodu }) => paketKodu === packageCode)?.paketFiyati ?? 0,
  }));
  const reports = member.reports.flatMap((report, index) => reportPurchase(member, report, index));
  return [...packages, ...reports].toSorted((a, b) => +a.at - +b.at);
}

declare module './members' {
  interface Member {
    /** Oldest first. */
    purchases: Purchase[];
  }
}

addMemberPart(() => ({ purchases: [] }));
