import { useLookup } from '@/components/screenHooks/useLookup';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { errorBodyOf } from '@/services/api/apiError';
import { isRecord } from '@/services/isRecord';
import { LoginType } from '@/store/authSection';
import { useAppStore } from '@/store/hooks';

import { areChecksMatching } from '../checkIdentity';
import { TRANSACTION_TYPE, type ScanPurpose } from '../chequeCodes';
import type { CheckInfo, QrCodeInfo } from '../chequeTypes';
import { setCheckControlInfo, setQrCodeContent, setVerifiedCheckInfo } from '../kkckSection';
import { kkckService } from '../kkckService';
import { requesterOf } from '../requester';
import { failedScanPage } from '../resultPages';

const { QR_REPORT_PURCHASE, QR_CHECK_UPDATE, QR_CHECK_CANCEL } = TRANSACTION_TYPE;

const SAME_CHEQUE =
  'yapabilmeniz için listeden seçtiğiniz çek ile karekodunu okuttuğunuz çekin aynı olması gerekmektedir. Lütfen kontrol ederek yeniden deneyiniz.';

const MISMATCH_TEXTS: Partial<Record<ScanPurpose, string>> = {
  QR_CHECK_UPDATE: `Kayıt güncellemesi ${SAME_CHEQUE}`,
  QR_CHECK_CANCEL: `Kayıt iptali ${SAME_CHEQUE}`,
};

interface Failure {
  reply?: QrCodeInfo;
  error?: unknown;
}

function reasonOf({ reply, error }: Failure) {
  const body: QrCodeInfo = reply ?? errorBodyOf(error);
  const inner: QrCodeInfo = isRecord(body.data) ? body.data : {};
  const { errorCode, code, hataKodu, errorMessage, hataMesaji } = { ...body, ...inner };
  return { code: errorCode || code || hataKodu, message: errorMessage || hataMesaji };
}

/** Sends a scanned text where its purpose says, and opens the page that the answer leads to. */
export function useScanRequests() {
  const { dispatch, getState } = useAppStore();
  const verification = useLookup(kkckService.endpoints.verifyQR);
  const control = useLookup(kkckService.endpoints.checkControl);

  function showFailure(purpose: ScanPurpose, { code, message }: { code?: string; message?: string }) {
    const page = failedScanPage(purpose, code);
    const { isAuthenticated } = getState().auth;
    navigate(ScreenNames.KkckResult, { ...page, description: message || page.description, isAuthenticated });
  }

  function goOn(purpose: ScanPurpose, scanned: CheckInfo) {
    const { auth, kkck } = getState();
    const mismatch = MISMATCH_TEXTS[purpose];
    if (mismatch && auth.isAuthenticated && kkck.selectedCheck && !areChecksMatching(kkck.selectedCheck, scanned)) {
      return showFailure(purpose, { message: mismatch });
    }
    if (purpose === QR_CHECK_CANCEL) return navigate(ScreenNames.CheckCancellation);
    navigate(ScreenNames.CheckRegistrationApproveSteps, { transactionType: purpose });
  }

  function verify(purpose: ScanPurpose, qrContent: string) {
    const flags = { checkUpdate: purpose === QR_CHECK_UPDATE, checkCancel: purpose === QR_CHECK_CANCEL };
    return verification.send(
      { qrContent, ...requesterOf(getState()), ...flags },
      {
        onSuccess({ checkInfo, checkBankName }) {
          const scanned = { ...checkInfo, checkBankName: checkInfo?.checkBankName || checkBankName };
          dispatch(setQrCodeContent(qrContent));
          dispatch(setVerifiedCheckInfo(scanned));
          goOn(purpose, scanned);
        },
        onFailure: failure => showFailure(purpose, reasonOf(failure)),
        onNotSent: () => showFailure(purpose, {}),
      },
    );
  }

  function controlForReport(qrContent: string) {
    const { memberType, accountInfo } = getState().auth;
    const requestedTcknVkn = (memberType === LoginType.Individual ? accountInfo.tckn : accountInfo.vkn) ?? '';
    return control.send(
      { qrContent, requestedTcknVkn },
      {
        onSuccess(reply) {
          dispatch(setCheckControlInfo(reply));
          navigate(ScreenNames.QRReportPurchase, reply);
        },
        onFailure: failure => showFailure(QR_REPORT_PURCHASE, reasonOf(failure)),
        onNotSent: () => showFailure(QR_REPORT_PURCHASE, {}),
      },
    );
  }

  return {
    isVerifying: verification.isSending,
    send: (purpose: ScanPurpose, text: string) =>
      purpose === QR_REPORT_PURCHASE ? controlForReport(text) : verify(purpose, text),
  };
}
