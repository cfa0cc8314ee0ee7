/*
 * Ties the two agreement boxes of the form to their texts and sheets. useAgreement joins a text
 * loader with a consent box, and useAgreements makes one for each agreement. The saved read marks
 * go into the boxes, so a text read on an earlier visit to the form still counts as read.
 */
import type { UseFormReturn } from 'react-hook-form';

import { useConsentBox } from '@/components/Form/useConsentBox';
import { useFieldChange } from '@/components/Form/useFieldChange';
import { useAgreementText } from '@/features/auth/agreementText/useAgreementText';
import { authService } from '@/features/auth/authService';
import type { AgreementRequest } from '@/features/auth/authTypes';
import { AGREEMENT_TYPE } from '@/features/auth/constants';

import type { RegisterFormStepData } from '../registerSection';
import type { RegisterValues } from './registerRequest';

type Form = UseFormReturn<RegisterValues>;

export type Agreement = ReturnType<typeof useAgreement>;

/** Ticking either of the two boxes opens its text, and the tick stays only once that has been read to its end. */
export function useAgreements(form: Form, saved: RegisterFormStepData) {
  const clarification = useAgreement(form, 'clarificationText', saved.clarificationTextReadEnough, () => ({
    agreementType: AGREEMENT_TYPE.CLARIFICATION,
  }));
  // The values are read when the box opens and not while drawing, so the text is asked for with
  // the address and the phone that stand in the form at that moment.
  const membership = useAgreement(form, 'membershipAgreement', saved.membershipAgreementReadEnough, () => {
    const { email, phoneNumber: phone } = form.getValues();
    return { agreementType: AGREEMENT_TYPE.MEMBERSHIP, email, phone };
  });

  // What was approved belongs to the e-mail address and the phone that stood there.
  const withdraw = () => form.setValue('membershipAgreement', false);
  useFieldChange(form, 'email', withdraw);
  useFieldChange(form, 'phoneNumber', withdraw);

  // Covers both boxes, so the caller need not know which text is still unread.
  function untickUnread() {
    clarification.untickIfUnread();
    membership.untickIfUnread();
  }

  return { clarification, membership, untickUnread };
}

function useAgreement(form: Form, name: keyof RegisterValues, wasRead: boolean, requestOf: () => AgreementRequest) {
  const { text, load } = useAgreementText(authService.endpoints.agreement);
  // The load hangs on onOpen, so no text is fetched before its box opens it.
  const box = useConsentBox(form, name, { wasRead, staysTicked: true, onOpen: () => load(requestOf()) });

  return { ...box, text };
}
