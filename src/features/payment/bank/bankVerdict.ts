import { isRecord } from '@/services/isRecord';

import type { KodDeger } from '../paymentTypes';
import { THREE_D_SECURE_ERROR_URL, THREE_D_SECURE_SUCCESS_URL } from './returnAddresses';

/** One form of a page that the bank has shown. */
export interface PostedForm {
  /** An absolute address. */
  action: string;
  inputs: { name: string; value: string }[];
}

export type BankVerdict = { kind: 'approved'; kodDegerList: KodDeger[] } | { kind: 'refused' };

const isInput = (input: unknown) =>
  isRecord(input) && typeof input.name === 'string' && typeof input.value === 'string';

const isPostedForm = (form: unknown): form is PostedForm =>
  isRecord(form) && typeof form.action === 'string' && Array.isArray(form.inputs) && form.inputs.every(isInput);

/** Any script of a page can post a message. */
function readPostedForms(message: string): PostedForm[] {
  try {
    const forms: unknown = JSON.parse(message);
    return Array.isArray(forms) ? forms.filter(isPostedForm) : [];
  } catch {
    return [];
  }
}

/** What the forms of a page say about the payment; nothing while the bank is still asking. */
export function bankVerdict(message: string): BankVerdict | undefined {
  const forms = readPostedForms(message);
  const success = forms.find(({ action }) => action === THREE_D_SECURE_SUCCESS_URL);
  if (success?.inputs.length) {
    return { kind: 'approved', kodDegerList: success.inputs.map(({ name, value }) => ({ kod: name, deger: value })) };
  }
  return success || forms.some(({ action }) => action === THREE_D_SECURE_ERROR_URL) ? { kind: 'refused' } : undefined;
}
