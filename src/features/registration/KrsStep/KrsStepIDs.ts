/*
 * Identifiers of the credit question's step, built from one screen name; tests find the button as
 * krs_step_btn_submit, so renaming the screen affects them.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';

const SCREEN = 'KrsStep';

export const KrsStepIDs = {
  container: ElementIDs.container(SCREEN, 'description'),
  alertMessage: ElementIDs.text(SCREEN, 'alert_error'),
  form: ElementIDs.container(SCREEN, 'form_credit'),
  submit: ElementIDs.button(SCREEN, 'submit'),
  infoModal: {
    container: ElementIDs.modal(SCREEN, 'info_sheet'),
    button: ElementIDs.button(SCREEN, 'info_button'),
  },
};
