import type { UseFormReturn } from 'react-hook-form';

import { useConsentBox } from '@/components/Form/useConsentBox';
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
  const membership = useAgreement(form, 'membershipAgreement', saved.membershipAgreementReadEnough, () => {
    const { email, phoneNumber: phone } = form.getValues();
    return { agreementType: AGREEMENT_TYPE.MEMBERSHIP, email, phone };
  });

  function untickUnread() {
    clarification.untickIfUnread();
    membership.untickIfUnread();
  }

  return { clarification, membership, untickUnread };
}

function useAgreement(form: Form, name: keyof RegisterValues, wasRead: boolean, requestOf: () => AgreementRequest) {
  const { text, load } = useAgreementText(authService.endpoints.agreement);
  const onOpen = text.value ? undefined : () => load(requestOf());
  const box = useConsentBox(form, name, { wasRead, staysTicked: true, onOpen });

  return { ...box, text };
}
