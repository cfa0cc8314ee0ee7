import { Button } from '@/components/Button/Button';
import { ReadState } from '@/components/ReadState/ReadState';
import { IDLE } from '@/components/screenHooks/useRead';
import { PurchaseStep } from '@/features/payment/parts/PurchaseStep';
import { StepBody } from '@/features/payment/parts/StepBody';
import { PaymentOptionsStep } from '@/features/payment/PaymentOptionsStep/PaymentOptionsStep';
import { SummaryStep } from '@/features/payment/SummaryStep/SummaryStep';
import { reset } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppDispatch } from '@/store/hooks';
import { setResetAgreementInfo } from '@/store/paymentActions';

import { SCAN_FOR_REPORT } from '../useScanForReport';
import { CheckInfoStep } from './CheckInfoStep';
import { KKCK_PURCHASE_STEPS, QRReportPurchaseStep } from './purchaseSteps';
import { usePurchaseStepper } from './usePurchaseStepper';

const screenVariant = 'qrReport';
const { CHECK_INFO, PAYMENT_OPTION, SUMMARY } = QRReportPurchaseStep;

/** Buys the report on the cheque that has just been scanned. */
export function QRReportPurchase({ route: { params: cheque } }: ScreenProps<'QRReportPurchase'>) {
  const dispatch = useAppDispatch();
  const { active, data, onNext, frame } = usePurchaseStepper(KKCK_PURCHASE_STEPS, scanAgain);

  function scanAgain() {
    reset(ScreenNames.QRCodeScanner, SCAN_FOR_REPORT);
    dispatch(setResetAgreementInfo());
  }

  return (
    <PurchaseStep screenName={ScreenNames.QRReportPurchase} title="Rapor Al" {...frame}>
      {active === CHECK_INFO &&
        (cheque?.checkNo ? <CheckInfoStep result={cheque} onNext={onNext} /> : <NoCheque onScan={scanAgain} />)}
      {active === PAYMENT_OPTION && <PaymentOptionsStep {...{ screenVariant, data, onNext }} />}
      {active === SUMMARY && <SummaryStep {...{ screenVariant, data }} />}
    </PurchaseStep>
  );
}

/** A link or a reload brings no cheque, and nothing is sold without one. */
function NoCheque({ onScan }: { onScan: () => void }) {
  return (
    <StepBody footer={<Button title="Karekod Okut" onPress={onScan} />}>
      <ReadState read={IDLE} texts={{ idle: 'Rapor almak için önce çekin karekodunu okutun.' }} />
    </StepBody>
  );
}
