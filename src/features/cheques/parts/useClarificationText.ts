import { useState } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';

import { useConsentBox } from '@/components/Form/useConsentBox';
import { useWrite } from '@/components/screenHooks/useWrite';
import { authService } from '@/features/auth/authService';
import { AGREEMENT_TYPE } from '@/features/auth/constants';
import { showAlert } from '@/platform/alert/alert';
import { isSuccess } from '@/services/api/envelope';

export const CLARIFICATION_BOX = {
  name: 'clarificationText',
  type: 'checkbox',
  label: 'checkregistersystem.readclarificationtext',
} as const;

/** Ticking the box opens the text; the tick is made only once that has been read to its end. */
export function useClarificationText<Values extends FieldValues>(form: UseFormReturn<Values>) {
  const agreement = useWrite(authService.endpoints.agreement, reply => isSuccess(reply) && !!reply.agreementContent);
  const [text, setText] = useState<string>();

  const fetchText = () =>
    agreement.send(
      { agreementType: AGREEMENT_TYPE.KKCK },
      {
        onSuccess: reply => setText(reply.agreementContent),
        onFailure({ reply }) {
          if (!reply)
            showAlert({ title: 'Hata', message: 'Beklenmedik bir hata oluştu.', buttons: [{ text: 'Tamam' }] });
        },
      },
    );

  const { sheet, approve } = useConsentBox(form, CLARIFICATION_BOX.name, { onOpen: text ? undefined : fetchText });

  return { sheet, text, approve, fetchText };
}
