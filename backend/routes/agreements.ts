/*
 * Lists the agreements a member has approved and delivers one of them as a PDF. Nothing is stored
 * as an agreement: both routes derive the approvals afresh from the member's membership approvals
 * and paid purchases. Their ids come from positions in those lists, so an id from the list finds
 * the same agreement later only while the order of earlier entries stays the same.
 */
import { DOCUMENT_AGREEMENT_TYPE } from '@/features/auth/constants';
import type * as Wire from '@/features/profile/agreementTypes';
import { AGREEMENT_DAY_PATTERN } from '@/features/profile/agreementTypes';
import { dayjs } from '@/services/calendar';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted, refused } from '../envelope';
import { writePdf } from '../pdf/writePdf';
import { between, pageOf } from '../search';
import { AGREEMENTS } from '../world/agreements';
import { nameOf, type Member } from '../world/members';

const { Auth } = Endpoints;

const PAGE_SIZE = 200;
const SALE = '1';
/**
 * Sales count from 1000 and membership approvals from 1, so the two ranges stay apart for up to
 * 999 membership approvals.
 */
const FIRST_SALE_ID = 1000;
/**
 * The g flag is required by matchAll. A dot does not match a line break, so a heading or paragraph
 * that spans lines would be skipped.
 */
const SECTION = /<h3>(.*?)<\/h3><p>(.*?)<\/p>/g;

const UNKNOWN_AGREEMENT = refused('E021', 'Sözleşme bulunamadı.', 'There is no such agreement.');

interface Approval {
  id: number;
  type: string;
  name: string;
  at: Date;
  packageCode?: string;
}

/** The membership agreement, and one for everything that the member has paid for. */
const approvalsOf = ({ membershipApprovals, purchases }: Member): Approval[] => [
  ...membershipApprovals.map((at, index) => ({
    id: index + 1,
    type: DOCUMENT_AGREEMENT_TYPE.MEMBERSHIP_AGREEMENT,
    name: 'Üyelik Sözleşmesi',
    at,
  })),
  ...purchases
    .filter(({ amount }) => amount > 0)
    .map(({ at, packageCode, productId }, index) => ({
      id: FIRST_SALE_ID + index,
      type: SALE,
      name: productId ? 'Rapor Satış Sözleşmesi' : 'Paket Satış Sözleşmesi',
      at,
      packageCode,
    })),
];

const dateOf = ({ at }: Approval) => dayjs(at).format('DD/MM/YYYY HH:mm');

function search(
  member: Member,
  { agreementType, startDate, endDate, ascending, lastMovementCount }: Wire.AgreementListRequest,
) {
  const isInRange = between(startDate, endDate, AGREEMENT_DAY_PATTERN);
  // Sorting comes before the cut, so the limit keeps the latest approvals. A count that is empty,
  // zero or not a number means no limit.
  const newestFirst = approvalsOf(member)
    .filter(({ type, at }) => agreementType.split(';').includes(type) && isInRange(at))
    .sort((a, b) => b.at.getTime() - a.at.getTime())
    .slice(0, Number(lastMovementCount) || undefined);
  // Reversed only after the cut: with a count of 2, approvals from January, February and March
  // come out as February, March. The array is a fresh one, so reversing it in place changes
  // nothing on the member.
  return ascending ? newestFirst.reverse() : newestFirst;
}

const pdfOf = (member: Member, approval: Approval) =>
  writePdf({ title: approval.name, footnote: 'Bu sözleşme elektronik ortamda onaylanmıştır.' }, pdf => {
    pdf.fields({ Üye: nameOf(member), 'Onay Tarihi': dateOf(approval) });
    // An agreement type without a text yields no sections, and the PDF then holds just the fields.
    for (const [, heading = '', text = ''] of AGREEMENTS[approval.type]?.(approval.packageCode).matchAll(SECTION) ??
      []) {
      pdf.heading(heading);
      pdf.paragraph(text);
    }
  });

export function agreementRoutes(api: Api) {
  api.member<Wire.AgreementListRequest, Wire.AgreementListResponse>(Auth.UserAgreementAll, ({ body, member }) => ({
    ...accepted,
    userAgreementList: pageOf(search(member, body), body.pageNumber - 1, PAGE_SIZE).map(approval => ({
      agreementId: approval.id,
      packageId: 0,
      agreementName: approval.name,
      agreementDate: dateOf(approval),
    })),
  }));

  api.member<Wire.AgreementDetailRequest, Wire.AgreementDetailResponse>(
    Auth.UserAgreementDetail,
    async ({ body, member }) => {
      // Ids are numbers here but text in the request, so they are compared as text.
      const approval = approvalsOf(member).find(({ id }) => String(id) === body.agreementId);
      if (!approval) return UNKNOWN_AGREEMENT;
      return { ...accepted, agreementDetail: await pdfOf(member, approval), agreementDate: dateOf(approval) };
    },
  );
}
