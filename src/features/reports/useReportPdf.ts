import { useEffect, useRef, useState } from 'react';

import { ERROR_CODES } from '@/services/api/errorCodes';
import { useAppSelector } from '@/store/hooks';

import { useRaporPaylasMutation } from './reportService';
import type { Numeric } from './reportTypes';

interface ReportPdfOptions {
  referenceNo: string | undefined;
  /** Of the report on screen. Without one there is nothing to ask for. */
  requestId: Numeric | undefined;
  onPdfShareError: () => void;
}

/** Fetches a report's PDF at the first press of the share button, and keeps it for that report alone. */
export function useReportPdf({ referenceNo = '', requestId, onPdfShareError }: ReportPdfOptions) {
  const requester = useAppSelector(({ auth }) => auth.accountInfo.vkn || auth.accountInfo.tckn);
  const [raporPaylas, { isLoading }] = useRaporPaylasMutation();
  const [kept, setKept] = useState<{ referenceNo: string; pdf: string }>();
  const referenceOnScreen = useRef<string>(undefined);

  useEffect(() => {
    referenceOnScreen.current = referenceNo;
    return () => {
      referenceOnScreen.current = undefined;
    };
  }, [referenceNo]);

  async function onBeforeShare() {
    if (!requestId) return undefined;
    const { data } = requester
      ? await raporPaylas({ referansNo: referenceNo, talepId: Number(requestId), talepEdenKimlikNo: requester })
      : {};
    if (referenceOnScreen.current !== referenceNo) return undefined;

    const pdf = data?.hataKodu === ERROR_CODES.SUCCESS ? data.pdfIcerik : undefined;
    if (pdf) setKept({ referenceNo, pdf });
    else onPdfShareError();
    return pdf;
  }

  return { data: kept?.referenceNo === referenceNo ? kept.pdf : undefined, isLoading, onBeforeShare };
}
