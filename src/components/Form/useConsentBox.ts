import { useRef } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { useSheet } from '../BottomSheet/useSheet';
import { useFieldChange } from './useFieldChange';

interface ConsentBoxOptions {
  /** A plain box, which opens nothing. */
  isPlain?: boolean;
  /** The tick is shown while the text is open, and taken back if that is left unread. */
  staysTicked?: boolean;
  /** The form was filled before, and the text read then. */
  wasRead?: boolean;
  onOpen?: () => void;
}

export type ConsentBox = ReturnType<typeof useConsentBox>;

/** A box that is ticked only through its text: ticking opens the sheet, and the sheet's button makes the tick. */
export function useConsentBox<Values extends FieldValues>(
  methods: UseFormReturn<Values>,
  name: keyof Values & string,
  { isPlain, staysTicked, wasRead = false, onOpen }: ConsentBoxOptions = {},
) {
  const form = methods as unknown as UseFormReturn;
  const field: string = name;
  const sheet = useSheet();
  // Not state: the sheet reports its closing right after a reading, and must find that reading here.
  const isRead = useRef(wasRead);

  function untickIfUnread() {
    if (!isPlain && !isRead.current) form.setValue(field, false);
  }

  function open() {
    Keyboard.dismiss();
    // Not within the form's own report of the tick, which would then be the last word that the box hears.
    if (!staysTicked) void Promise.resolve().then(untickIfUnread);
    onOpen?.();
    sheet.open();
  }

  useFieldChange(form, field, isTicked => {
    if (!isTicked) isRead.current = false;
    else if (!isPlain && !isRead.current) open();
  });

  function approve() {
    isRead.current = true;
    form.setValue(field, true, { shouldDirty: true, shouldValidate: true });
    sheet.close();
  }

  return { sheet, approve, untickIfUnread };
}
