/*
 * Ties each agreement box of the form to the sheet that approves it, and adds the analytics report
 * to that approval. Both boxes share one form, whose values tell whether the approval just given
 * was the last one needed.
 */
import type { UseFormReturn } from 'react-hook-form';

import { useConsentBox } from '@/components/Form/useConsentBox';

import { AgreementType, type AgreementKey } from '../paymentCodes';
import { AGREEMENTS, type AgreementBoxes } from './agreements';
import { useApprovalEvents, type ApprovalEvents } from './useApprovalEvents';

const BOXES = Object.values(AGREEMENTS).map(({ box }) => box);

/** The two boxes above the button that pays, each with the sheet in which its agreement is read and approved. */
export function useAgreementBoxes(methods: UseFormReturn<AgreementBoxes>, events: ApprovalEvents) {
  const reportApproval = useApprovalEvents(events);
  const infoForm = useConsentBox(methods, AGREEMENTS.infoForm.box);
  const serviceAgreement = useConsentBox(methods, AGREEMENTS.serviceAgreement.box);

  const sheetOf = (agreement: AgreementKey, { sheet, approve }: typeof infoForm) => ({
    agreement,
    sheet,
    // Order matters: the form is read after approve() has run, so the box just approved counts
    // when both are checked.
    onApprove() {
      approve();
      reportApproval(agreement, methods.getValues(BOXES).every(Boolean));
    },
  });
  return [sheetOf(AgreementType.INFO_FORM, infoForm), sheetOf(AgreementType.SERVICE_AGREEMENT, serviceAgreement)];
}
