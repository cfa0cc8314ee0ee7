import { useEffect, useEffectEvent, useRef } from 'react';
import { useWatch, type UseFormReturn } from 'react-hook-form';

import { useSheet } from '@/components/BottomSheet/useSheet';

import { AgreementType, type AgreementKey } from '../paymentCodes';
import { AGREEMENTS, type AgreementBoxes } from './agreements';

const BOTH = Object.values(AgreementType);

interface AgreementApprovalOptions {
  methods: UseFormReturn<AgreementBoxes>;
  /** Whose contracts are shown. */
  packageCode: string;
  onApproval: (agreement: AgreementKey, areAllApproved: boolean) => void;
}

/** Ticking a box opens its agreement; the tick stays only when the member has read the text and approved it. */
export function useAgreementApproval({ methods, packageCode, onApproval }: AgreementApprovalOptions) {
  const sheet = useSheet<AgreementKey>();
  const approved = useRef(new Set<AgreementKey>());
  const agreement = sheet.subject ?? AgreementType.INFO_FORM;
  const areAllApproved = () => approved.current.size === BOTH.length;

  function followBox(key: AgreementKey, isTicked: boolean) {
    if (isTicked) sheet.open(key);
    else approved.current.delete(key);
  }

  useBoxChange(methods, AgreementType.INFO_FORM, followBox);
  useBoxChange(methods, AgreementType.SERVICE_AGREEMENT, followBox);

  function onApprove() {
    approved.current.add(agreement);
    sheet.close();
    onApproval(agreement, areAllApproved());
  }

  function onClose() {
    for (const key of BOTH) if (!approved.current.has(key)) methods.setValue(AGREEMENTS[key].box, false);
  }

  return { areAllApproved, agreementSheet: { sheet, agreement, packageCode, onApprove, onClose } };
}

function useBoxChange(
  { control }: UseFormReturn<AgreementBoxes>,
  key: AgreementKey,
  listener: (key: AgreementKey, isTicked: boolean) => void,
) {
  const isTicked = Boolean(useWatch({ control, name: AGREEMENTS[key].box }));
  const report = useEffectEvent(() => listener(key, isTicked));
  useEffect(() => report(), [isTicked]);
}
