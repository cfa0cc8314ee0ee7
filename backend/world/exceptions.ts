import { PERMISSION_TYPES, type PermissionType } from '@/features/permissions/permissionCodes';
import { PRODUCT_TYPE_MAP } from '@/features/reports/products';
import { dayjs } from '@/services/calendar';

import type { Member } from './members';
import { addMemberPart } from './parts';

/** Lets somebody have one kind of a member's reports without asking. */
export interface Exception {
  id: number;
  /** The identity or tax number of whoever may. */
  identity: string;
  name: string;
  reportType: PermissionType;
  from: Date;
  until: Date;
}

type Grantee = Pick<Exception, 'identity' | 'name'>;

const { RISK, CHECK } = PERMISSION_TYPES;

let lastId = 7000;

export function anException(grantee: Grantee, reportType: PermissionType, months: number, daysAgo = 0): Exception {
  const from = dayjs().subtract(daysAgo, 'day');
  return { id: ++lastId, ...grantee, reportType, from: from.toDate(), until: from.add(months, 'month').toDate() };
}

/** Takes the place of the one that the same party had for that kind of report. */
export function giveException(owner: Member, grantee: Grantee, reportType: PermissionType, months: number) {
  const others = owner.exceptions.filter(it => it.identity !== grantee.identity || it.reportType !== reportType);
  owner.exceptions = [...others, anException(grantee, reportType, months)];
}

export const exceptionsInForce = ({ exceptions }: Member, reportType: PermissionType) =>
  exceptions.filter(it => it.reportType === reportType && it.until > new Date());

const CHEQUE_PRODUCTS = [PRODUCT_TYPE_MAP.checkReport.thirdParty, PRODUCT_TYPE_MAP.qrReport.thirdParty];

/** The score is a part of the risk report. */
export const permissionTypeOf = (productId: number) => (CHEQUE_PRODUCTS.includes(String(productId)) ? CHECK : RISK);

/** Of those whose reports the first person and the first company get at once. */
export const exceptionsForDemoMembers = () =>
  [
    { identity: '10000000146', name: 'Deniz Yılmaz' },
    { identity: '1234567890', name: 'Yılmaz Tekstil Sanayi ve Ticaret A.Ş.' },
  ].flatMap(grantee => [anException(grantee, RISK, 12, 45), anException(grantee, CHECK, 6, 20)]);

declare module './members' {
  interface Member {
    /** Those that the member has given. */
    exceptions: Exception[];
  }
}

addMemberPart(({ isDemo }) => ({
  exceptions: isDemo
    ? [
        anException({ identity: '40000000082', name: 'Selin Koç' }, RISK, 6, 30),
        anException({ identity: '9876543210', name: 'Ege Zeytin Gıda Ticaret Ltd. Şti.' }, CHECK, 12, 75),
      ]
    : [],
}));
