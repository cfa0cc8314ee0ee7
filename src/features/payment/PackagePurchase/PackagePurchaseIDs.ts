/*
 * Names the texts, the date input and the buttons of both purchase steps under one screen name.
 * The tests spell out the full ids of the two buttons, so a changed suffix has to be changed there
 * too.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { ScreenNames } from '@/navigation/screenNames';

const SCREEN = ScreenNames.PackagePurchase;

export const PackagePurchaseIDs = {
  subtitleText: ElementIDs.text(SCREEN, 'packagePurchase_subtitleText'),
  reportDateTitleText: ElementIDs.text(SCREEN, 'reportDateTitleText'),
  reportDateSubtitleText: ElementIDs.text(SCREEN, 'reportDateSubtitleText'),
  firstReportDate: ElementIDs.input(SCREEN, 'firstReportDate'),
  paymentMethodTitleText: ElementIDs.text(SCREEN, 'paymentMethodTitleText'),
  paymentMethodSubtitleText: ElementIDs.text(SCREEN, 'paymentMethodSubtitleText'),
  continueButton: ElementIDs.button(SCREEN, 'paymentOptionStep_continueButton'),
  confirmButton: ElementIDs.button(SCREEN, 'summary_confirmButton'),
};
