import { useLookup } from '@/components/screenHooks/useLookup';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { errorBodyOf } from '@/services/api/apiError';
import { isGiven } from '@/services/api/isGiven';
import { isRecord } from '@/services/isRecord';
import { LoginType } from '@/store/authSection';
import { useAppStore } from '@/store/hooks';

import { areChecksMatching } from '../checkIdentity';
import { TRANSACTION_TYPE, type ScanPurpose } from '../chequeCodes';
import type { KkckResultParams } from '../chequeRoutes';
import type { CheckInfo, QrCodeInfo } from '../chequeTypes';
import { setCheckControlInfo, setQrCodeContent, setTakenCode, setVerifiedCheckInfo } from '../kkckSection';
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

  function showResult(page: KkckResultParams, message?: string) {
    const { isAuthenticated } = getState().auth;
    navigate(ScreenNames.KkckResult, { ...page, description: message || page.description, isAuthenticated });
  }

  function showFailure(purpose: ScanPurpose, { code, message }: { code?: string; message?: string }) {
    const page = failedScanPage(purpose, code);
    // Whoever tries again means the same cheque, unless it is registered already.
    if (page.status === 'error') dispatch(setTakenCode(null));
    showResult(page, message);
  }

  function goOn(purpose: ScanPurpose, scanned: CheckInfo) {
    const { auth, kkck } = getState();
    const mismatch = MISMATCH_TEXTS[purpose];
    if (mismatch && auth.isAuthenticated && kkck.selectedCheck && !areChecksMatching(kkck.selectedCheck, scanned)) {
      // This one asks for another cheque, and leaves the time to bring it.
      return showResult(failedScanPage(purpose), mismatch);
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
          const { uyapDecisionList: decisions } = reply;
          // The next page can draw nothing but a list.
          if (isGiven(decisions) && !Array.isArray(decisions)) return showFailure(QR_REPORT_PURCHASE, {});
          dispatch(setCheckControlInfo(reply));
          return navigate(ScreenNames.QRReportPurchase, reply);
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
