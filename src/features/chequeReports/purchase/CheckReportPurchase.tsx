/*
 * Runs the two purchases of a cheque report as steps inside a common frame. `usePurchaseStepper`
 * supplies the active step, the data for the later steps, `onNext` and the props of the frame; the
 * components here only choose what to draw for the active step. The purchase for another begins
 * with a form that names them and then uses the same payment and summary steps.
 */
import { PurchaseStep } from '@/features/payment/parts/PurchaseStep';
import { PaymentOptionsStep } from '@/features/payment/PaymentOptionsStep/PaymentOptionsStep';
import { PurchaseFormOtherForm } from '@/features/payment/PurchaseFormOtherForm/PurchaseFormOtherForm';
import { SummaryStep } from '@/features/payment/SummaryStep/SummaryStep';
import { resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import {
  CHECK_REPORT_PURCHASE_FOR_OTHER_STEPS,
  CHECK_REPORT_PURCHASE_STEPS,
  CheckReportPurchaseForOtherStep,
  CheckReportPurchaseStep,
} from './purchaseSteps';
import { usePurchaseStepper } from './usePurchaseStepper';

const TITLE = 'Çek Raporu Al';
/**
 * Passed on by shorthand, so the constant's name must stay equal to the prop's name.
 */
const screenVariant = 'checkReport';

/**
 * Given to both steppers as the way out: it resets the stack to the Operations tab, so the
 * purchase does not remain behind it.
 */
const leave = () => resetStackWithTab(ScreenNames.Operations);

/** Buys the cheque report about the member, or their company. */
export function CheckReportPurchase() {
  const { active, data, onNext, frame } = usePurchaseStepper(CHECK_REPORT_PURCHASE_STEPS, leave);

  // Exactly one step matches `active` at a time, and a step's component is unmounted when another
  // takes over. What must outlive it has to travel through `onNext` into `data`.
  return (
    <PurchaseStep screenName={ScreenNames.CheckReportPurchase} title={TITLE} {...frame}>
      {active === CheckReportPurchaseStep.PAYMENT_OPTION && <PaymentOptionsStep {...{ screenVariant, data, onNext }} />}
      {active === CheckReportPurchaseStep.SUMMARY && <SummaryStep {...{ screenVariant, data }} />}
    </PurchaseStep>
  );
}

/** The same about another person or company, who is named first. */
export function CheckReportPurchaseForOther() {
  const { active, data, onNext, frame } = usePurchaseStepper(CHECK_REPORT_PURCHASE_FOR_OTHER_STEPS, leave);
  const { CHECK_MEMBER, PAYMENT_OPTION, SUMMARY } = CheckReportPurchaseForOtherStep;

  // The form comes first and so gets no `data`; the summary comes last and gets no `onNext`.
  return (
    <PurchaseStep screenName={ScreenNames.CheckReportPurchaseForOther} title={TITLE} {...frame}>
      {active === CHECK_MEMBER && <PurchaseFormOtherForm {...{ screenVariant, onNext }} />}
      {active === PAYMENT_OPTION && <PaymentOptionsStep {...{ screenVariant, data, onNext }} />}
      {active === SUMMARY && <SummaryStep {...{ screenVariant, data }} />}
    </PurchaseStep>
  );
}
