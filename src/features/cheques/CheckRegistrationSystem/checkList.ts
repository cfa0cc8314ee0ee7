/*
 * Describes the two tabs of the cheque list and how their pages are read. `checkListSource` builds
 * each request from the pages already held and turns the reply into rows and totals;
 * `dueReminderOf` works on the loaded rows to find the one cheque worth a reminder.
 */
import type { PagedSource } from '@/components/PagedList/usePagedRead';
import { isGiven } from '@/services/api/isGiven';
import { pageOf, textOf } from '@/services/api/replyFields';
import { LIRA_SUFFIX } from '@/services/format';

import { CHECK_TAB_TYPES, type CheckTab } from '../chequeCodes';
import type { CheckListRequest, CheckListResponse, RegisteredCheck } from '../chequeTypes';
import { calculateDaysUntilDue, shouldShowDueReminder } from '../dueDates';
import { kkckService } from '../kkckService';

const PAGE_SIZE = 10;

export const CHECK_TABS = [
  {
    key: CHECK_TAB_TYPES.MY_REGISTERED_CHECKS,
    testKey: CHECK_TAB_TYPES.MY_REGISTERED_CHECKS,
    title: 'checkregistersystem.checksiregistered.title',
    cardKey: 'checkDetail',
    ground: 'background',
    issuerLabel: 'checkregistersystem.checkissuer',
    emptyIcon: 'checkBook',
    emptyText: 'checkregistersystem.hasnocheckyouregistered',
    totalInfo: 'checkregistersystem.totalcheckamountinfoforchecksiregistered',
  },
  {
    key: CHECK_TAB_TYPES.REGISTERED_CHECKS,
    testKey: CHECK_TAB_TYPES.REGISTERED_CHECKS,
    title: 'checkregistersystem.myregisteredchecks.title',
    cardKey: 'savedCheckDetail',
    ground: 'midnightWaveGradient',
    issuerLabel: 'checkregistersystem.checkissuer2',
    emptyIcon: 'savedChecks',
    emptyText: 'checkregistersystem.hasnoregisteredcheck',
    totalInfo: 'checkregistersystem.totalcheckamountinfoformyregisteredchecks',
  },
] as const;

export type CheckTabRow = (typeof CHECK_TABS)[number];

export const checkListSource: PagedSource<CheckTab, CheckListRequest, CheckListResponse, RegisteredCheck> = {
  operation: kkckService.endpoints.getCheckRequestList,
  // The next page number is the count of held pages plus one: with two held, page 3. Once a page
  // is held, `totalInfo` is `undefined` and totals are not asked for again.
  request: (tab, held) => ({
    movementCount: PAGE_SIZE,
    pageNumber: held.length + 1,
    listType: tab === CHECK_TAB_TYPES.MY_REGISTERED_CHECKS ? 1 : 2,
    totalInfo: held.length === 0 || undefined,
  }),
  // The rows stay whole: an update sends most of one back.
  read: (reply, held) => ({
    rows: pageOf(reply.requestList, reply.totalCount, held),
    totals: {
      count: textOf(reply.totalCount) || '-',
      amount: isGiven(reply.totalAmount) ? reply.totalAmount + LIRA_SUFFIX : '-',
    },
  }),
  // A full last page may have a successor, a shorter one ends the list: after 10, 10 and 1 rows
  // reading stops.
  hasMore: held => held.at(-1)?.rows.length === PAGE_SIZE,
  // A cheque without a `requestId` stands for itself, so two such rows are not taken for one.
  idOf: check => check.requestId ?? check,
};

/** The cheque that falls due next, if that is soon. One that is due today leaves nothing to remind of. */
export function dueReminderOf(checks: RegisteredCheck[], today: Date) {
  // A cheque without a usable date counts as -1 and falls out with those past due. `filter`
  // returns a new array, so the sort leaves the order of `checks` alone.
  const [nearest] = checks
    .map(check => ({ check, days: calculateDaysUntilDue(check.checkExpiryDate, today) ?? -1 }))
    .filter(({ days }) => days >= 0)
    .sort((a, b) => a.days - b.days);
  // Just the nearest cheque is tested; if it does not qualify, later ones are not tried.
  return nearest && shouldShowDueReminder(nearest.days) ? nearest : undefined;
}
