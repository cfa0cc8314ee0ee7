/*
 * Shows the result of a cheque scan as rows of fields and status cards, with a button to go on and
 * a row that opens the legal warning. `readChequeControl` turns the raw result into what is drawn,
 * while the raw result itself goes to the permission check and on to the next step. The button
 * does not call `onNext` directly but starts `checkPermission`, whose hook holds `onNext` as its
 * callback.
 */
import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import { CheckRowButton } from '@/components/CheckRowButton/CheckRowButton';
import { SummaryField } from '@/components/SummaryField/SummaryField';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { CheckControlInfo } from '@/features/cheques/chequeTypes';
import { StepBody } from '@/features/payment/parts/StepBody';
import type { ReportPurchaseStepData } from '@/features/payment/paymentRoutes';
import { LegalWarningSheet } from '@/features/reports/reportPage/LegalWarningSheet';

import { cardStyle } from '../parts/cardStyle';
import { StatusCards } from '../parts/status/StatusCards';
import { readChequeControl } from './readChequeControl';
import { useCheckMicrNoPermission } from './useCheckMicrNoPermission';

/**
 * Used for the row and for the sheet it opens, so the two read alike.
 */
const LEGAL_TITLE = 'Uyarı ve Açıklamalar';

interface CheckInfoStepProps {
  result: CheckControlInfo;
  onNext: (payload: ReportPurchaseStepData) => void;
}

/** Shows the scanned cheque and what the courts have decided, before the member pays. */
export function CheckInfoStep({ result, onNext }: CheckInfoStepProps) {
  const styles = useThemedStyle(cardStyle);
  const { rows, status } = readChequeControl(result);
  // The payload holds a shallow copy of the result under `kkckCheckInfo`, the name by which later
  // steps can find it.
  const { checkPermission, isLoading } = useCheckMicrNoPermission(() => onNext({ kkckCheckInfo: { ...result } }));
  const legalSheet = useSheet();

  // The button is disabled while the check is loading, which keeps a second press from starting
  // another. Rows are keyed by label, so labels must differ from one another.
  return (
    <StepBody footer={<Button title="Devam Et" disabled={isLoading} onPress={() => checkPermission(result)} />}>
      <View style={styles.cards}>
        <View>
          {rows.map(row => (
            <SummaryField key={row.label} {...row} />
          ))}
        </View>
        <StatusCards status={status} place="purchase" />
        <CheckRowButton text={LEGAL_TITLE} onPress={() => legalSheet.open()} />
      </View>
      <CommonBottomSheetModal sheet={legalSheet} snapPoints={['90%']} showCrossBackground>
        <LegalWarningSheet kind="qrCheckReportLegalWarning" title={LEGAL_TITLE} />
      </CommonBottomSheetModal>
    </StepBody>
  );
}
