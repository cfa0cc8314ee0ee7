import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { useFormHandler } from '@/components/Form/useFormHandler';
import type { UserProfileResponse } from '@/features/auth/authTypes';
import { prefersReducedMotion } from '@/platform/motion/motion';
import { dayjs } from '@/services/calendar';

import { usePurchaseSafeguards, type Buy } from '../sale/usePurchaseSafeguards';
import { agreementFields, summarySchema, type AgreementBoxes } from './agreements';
import { useAgreementApproval } from './useAgreementApproval';
import { useApprovalEvents, type ApprovalEvents } from './useApprovalEvents';

export interface SummaryContent {
  /** The profile is absent when it could not be read. */
  rowsOf: (profile: UserProfileResponse | undefined, today: string) => FormFieldDescriptor[];
  /** Whose contracts are shown. */
  packageCode: string;
  needsAgreements: boolean;
  events: ApprovalEvents;
  buy: Buy;
}

export function useSummary({ rowsOf, packageCode, needsAgreements, events, buy }: SummaryContent) {
  const { profile, refusalSheet, guard } = usePurchaseSafeguards();
  const [today] = useState(() => dayjs().format('DD.MM.YYYY'));
  const summaryList = useRef<ScrollView>(null);

  const methods = useFormHandler<AgreementBoxes>({
    validationSchema: summarySchema,
    defaultValues: { infoFormAgreement: false, serviceAgreement: false },
  });
  const onApproval = useApprovalEvents(events);
  const { areAllApproved, agreementSheet } = useAgreementApproval({ methods, packageCode, onApproval });

  async function confirm() {
    // The approvals decide, not the form: a box is ticked from the moment its text is asked for.
    if (!needsAgreements || areAllApproved()) return guard(buy);
    await methods.handleSubmit(() => {})();
    // The form has focused the first bare box, for which a browser scrolls no further than to that one.
    setTimeout(() => summaryList.current?.scrollToEnd({ animated: !prefersReducedMotion() }));
  }

  const fields = [...rowsOf(profile.value, today), ...(needsAgreements ? agreementFields : [])];
  return {
    profile,
    methods,
    fields: profile.kind === 'loading' ? undefined : fields,
    summaryList,
    agreementSheet,
    refusalSheet,
    confirm,
  };
}
