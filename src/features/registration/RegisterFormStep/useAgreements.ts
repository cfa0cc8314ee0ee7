import { useRef, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFieldChange } from '@/components/Form/useFieldChange';
import { useAgreementMutation } from '@/features/auth/authService';
import { AGREEMENT_TYPE } from '@/features/auth/constants';
import { isSuccess } from '@/services/api/envelope';

import type { RegisterFormStepData } from '../registerSection';
import type { RegisterValues } from './registerRequest';

const BOXES = ['clarificationText', 'membershipAgreement'] as const;
type Box = (typeof BOXES)[number];

const LABELS = {
  clarificationText: { title: 'common.agreement.title', button: 'common.read.button' },
  membershipAgreement: { title: 'register.membership.title', button: 'common.readandapprove' },
};

/** Ticking either of the two boxes opens its text, and the tick stays only once that has been read to its end. */
export function useAgreements(form: UseFormReturn<RegisterValues>, saved: RegisterFormStepData) {
  const [fetchAgreement] = useAgreementMutation();
  const sheet = useSheet<Box>();
  // Not state: the sheet reports its closing right after a reading, and must find that reading here.
  const isRead = useRef({
    clarificationText: saved.clarificationTextReadEnough,
    membershipAgreement: saved.membershipAgreementReadEnough,
  });
  const shown = sheet.subject ?? 'clarificationText';
  /** Absent while a text is on its way, empty when it did not come. */
  const [texts, setTexts] = useState<Partial<Record<Box, string>>>({});

  async function getAgreement(box: Box) {
    const { email, phoneNumber: phone } = form.getValues();
    setTexts(known => ({ ...known, [box]: undefined }));
    const { data } = await fetchAgreement(
      box === 'membershipAgreement'
        ? { agreementType: AGREEMENT_TYPE.MEMBERSHIP, email, phone }
        : { agreementType: AGREEMENT_TYPE.CLARIFICATION },
    );
    const text = (isSuccess(data) && data?.agreementContent) || '';
    setTexts(known => ({ ...known, [box]: text }));
  }

  function followBox(box: Box, isTicked: boolean) {
    if (!isTicked) isRead.current[box] = false;
    if (!isTicked || isRead.current[box]) return;
    if (!texts[box]) void getAgreement(box);
    Keyboard.dismiss();
    sheet.open(box);
  }
  useFieldChange(form, 'clarificationText', isTicked => followBox('clarificationText', isTicked));
  useFieldChange(form, 'membershipAgreement', isTicked => followBox('membershipAgreement', isTicked));

  return {
    sheet,
    labels: LABELS[shown],
    text: texts[shown],
    fetchAgain: () => getAgreement(shown),
    approve() {
      isRead.current[shown] = true;
      sheet.close();
    },
    untickUnread() {
      for (const box of BOXES) if (!isRead.current[box]) form.setValue(box, false);
    },
  };
}
