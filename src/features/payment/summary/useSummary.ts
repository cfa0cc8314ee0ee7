/*
 * Gathers what the summary step shows and does: rows built from the profile, the agreement form
 * with its sheets, and the action that pays. Rows and agreement fields stay undefined while the
 * profile loads. Payment goes through guard and, where agreements are needed, first through the
 * form's validation.
 */
import { useState } from 'react';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { useFormHandler } from '@/components/Form/useFormHandler';
import type { UserProfileResponse } from '@/features/auth/authTypes';
import { dayjs } from '@/services/calendar';

import { usePurchaseSafeguards, type Buy } from '../sale/usePurchaseSafeguards';
import { agreementFields, summarySchema, type AgreementBoxes } from './agreements';
import type { Sum } from './summaryRows';
import { useAgreementBoxes } from './useAgreementBoxes';
import type { ApprovalEvents } from './useApprovalEvents';

export interface SummaryContent {
  /** Absent when a package pays. */
  sum?: Sum;
  /** The profile is absent when it could not be read. */
  rowsOf: (profile: UserProfileResponse | undefined, today: string) => FormFieldDescriptor[];
  /** Whose contracts are shown. */
  packageCode: string;
  needsAgreements: boolean;
  events: ApprovalEvents;
  buy: Buy;
}

export function useSummary({ rowsOf, needsAgreements, events, buy }: SummaryContent) {
  const { profile, refusalSheet, guard } = usePurchaseSafeguards();
  // Taken once, on the first render, so the date in the rows holds even if midnight passes while
  // the summary is open.
  const [today] = useState(() => dayjs().format('DD.MM.YYYY'));

  const methods = useFormHandler<AgreementBoxes>({
    validationSchema: summarySchema,
    defaultValues: { infoFormAgreement: false, serviceAgreement: false },
  });
  const agreementSheets = useAgreementBoxes(methods, events);
  const pay = () => guard(buy);

  // A failed read counts too: rowsOf then gets undefined for the profile.
  const isRead = profile.kind !== 'loading';
  return {
    profile,
    methods,
    rows: isRead ? rowsOf(profile.value, today) : undefined,
    agreements: isRead && needsAgreements ? agreementFields : undefined,
    agreementSheets,
    refusalSheet,
    confirm: needsAgreements ? methods.handleSubmit(pay) : pay,
  };
}
