/*
 * Keeps the element ids of the sign-up screen in one place for its steps and sheets.
 */
import { ElementIDs, fixedID } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

/**
 * The step's name goes in front, so cardValStep gives cardValStep_submit and cannot clash with the
 * button of registerFormStep.
 */
const stepIds = (step: string) => ({
  submit: ElementIDs.button(ScreenNames.Register, `${step}_submit`),
  toLogin: ElementIDs.container(ScreenNames.Register, `${step}_toLogin`),
});

export const RegisterIDs = {
  registerFormStep: stepIds('registerFormStep'),
  cardValStep: stepIds('cardValStep'),
  modals: {
    agreement: ElementIDs.modal(ScreenNames.Register, 'agreement'),
    cardConfirmation: fixedID('card_val_confirmation_modal'),
    error: ElementIDs.modal(ScreenNames.Register, 'error'),
  },
};
