import type { FieldValues, UseFormReturn } from 'react-hook-form';

import { useConsentBox } from '@/components/Form/useConsentBox';
import { useAgreementText } from '@/features/auth/agreementText/useAgreementText';
import { authService } from '@/features/auth/authService';
import { AGREEMENT_TYPE } from '@/features/auth/constants';

export const CLARIFICATION_BOX = {
  name: 'clarificationText',
  type: 'checkbox',
  label: 'checkregistersystem.readclarificationtext',
} as const;

/** Ticking the box opens the text; the tick is made only once that has been read to its end. */
export function useClarificationText<Values extends FieldValues>(form: UseFormReturn<Values>) {
  const { text, load } = useAgreementText(authService.endpoints.agreement);
  const onOpen = text.value ? undefined : () => load({ agreementType: AGREEMENT_TYPE.KKCK });
  const { sheet, approve } = useConsentBox(form, CLARIFICATION_BOX.name, { onOpen });

  return { sheet, text, approve };
}
