import { useRef, useState } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFieldChange } from '@/components/Form/useFieldChange';
import { useHasLeft } from '@/components/screenHooks/useHasLeft';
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
export function useClarificationText<Values extends FieldValues>(methods: UseFormReturn<Values>) {
  const form = methods as unknown as UseFormReturn<{ clarificationText: boolean }>;
  const agreement = useWrite(authService.endpoints.agreement, reply => isSuccess(reply) && !!reply.agreementContent);
  const sheet = useSheet();
  const hasLeft = useHasLeft();
  const [text, setText] = useState<string>();
  const isRead = useRef(false);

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

  async function openText() {
    Keyboard.dismiss();
    // Not within the form's own report of the tick, which would then be the last word that the box hears.
    await Promise.resolve();
    form.setValue(CLARIFICATION_BOX.name, false);
    if (!text) await fetchText();
    if (!hasLeft()) sheet.open();
  }

  useFieldChange(form, CLARIFICATION_BOX.name, isTicked => {
    if (!isTicked) isRead.current = false;
    else if (!isRead.current) void openText();
  });

  function approve() {
    isRead.current = true;
    sheet.close();
    form.setValue(CLARIFICATION_BOX.name, true, { shouldDirty: true, shouldValidate: true });
  }

  return { sheet, text, approve, fetchText };
}
