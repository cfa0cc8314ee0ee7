/*
 * Tells the paged read how to ask for agreements, read a reply, know a row by its id and decide
 * whether another page follows. The pages already held drive both the next page number and the
 * decision to go on.
 */
import type { PagedSource } from '@/components/PagedList/usePagedRead';
import { DOCUMENTS_AGREEMENT_MAPPING } from '@/features/auth/constants';
import { dayjs } from '@/services/calendar';

import type { AgreementFilterState } from '../agreementFilterSection';
import { agreementService, readAgreements, type Agreement } from '../agreementService';
import {
  AGREEMENT_DAY_PATTERN,
  type AgreementKind,
  type AgreementListRequest,
  type AgreementListResponse,
} from '../agreementTypes';
import { startOfPeriod } from './agreementOptions';

/** A shorter list is taken for complete. */
const LEAST_BEFORE_NEXT_PAGE = 200;

interface Criteria {
  kind: AgreementKind;
  /** Only the sales agreements have one. */
  filter?: AgreementFilterState;
}

export const agreementSource: PagedSource<Criteria, AgreementListRequest, AgreementListResponse, Agreement> = {
  operation: agreementService.endpoints.getAgreementList,
  // With two pages held, page 3 is asked for. A start date picked by the member wins over the
  // period, and without a filter both dates are null.
  request: ({ kind, filter }, held) => ({
    agreementType: DOCUMENTS_AGREEMENT_MAPPING[kind],
    pageNumber: held.length + 1,
    startDate: filter ? (filter.startDate ?? startOfPeriod(filter.period)) : null,
    endDate: filter ? dayjs().format(AGREEMENT_DAY_PATTERN) : null,
    ascending: filter?.ascending,
    lastMovementCount: filter?.period === 'LAST_10' ? '10' : null,
  }),
  read: reply => ({ rows: readAgreements(reply) }),
  // With 199 rows held reading stops, with 200 it goes on, and an empty last page ends it.
  hasMore: (held, { filter }) =>
    filter?.period !== 'LAST_10' &&
    held.at(-1)?.rows.length !== 0 &&
    held.flatMap(page => page.rows).length >= LEAST_BEFORE_NEXT_PAGE,
  idOf: row => row.agreementId,
};
