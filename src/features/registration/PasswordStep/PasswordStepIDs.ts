/*
 * Identifiers of the password step.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';

export const PasswordStepIDs = {
  title: ElementIDs.text('PasswordStep', 'title'),
  // UYELIK gives password_step_btn_UYELIK_submit, which keeps the flows apart.
  submit: (transactionType: string) => ElementIDs.button('PasswordStep', `${transactionType}_submit`),
};
