import { useEffect, useRef, useState } from 'react';

import { useHasLeft } from '@/components/screenHooks/useHasLeft';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isRefusal, isSuccess } from '@/services/api/envelope';
import { useAppSelector } from '@/store/hooks';

import type { PdfRequest } from './reportRequestTypes';
import { useGetPDFMutation, useRaporPaylasMutation } from './reportService';
import type { Numeric } from './reportTypes';

/** Which operation has a report's PDF, and whether it is told who asks. */
const PDF_SOURCES = {
  creditScore: { operation: 'raporPaylas', namesRequester: true },
  riskReport: { operation: 'getPDF', namesRequester: true },
  commercialRiskReport: { operation: 'getPDF', namesRequester: false },
  chequeReport: { operation: 'getPDF', namesRequester: false },
} as const;

type PdfKind = keyof typeof PDF_SOURCES;

interface ReportPdfOptions {
  kind: PdfKind;
  referenceNo: string | undefined;
  /** Of the report on screen. Without one there is nothing to ask for. */
  requestId: Numeric | undefined;
  onPdfShareError: () => void;
  /** No PDF is kept. */
  asksEachTime?: boolean;
}

export type ReportPdf = ReturnType<typeof useReportPdf>;

/** Opens the PDF, fetching it if need be. When there is none its owner has been told. */
export async function showPdf(pdf: ReportPdf) {
  const pdfIcerik = await pdf.onBeforeShare();
  if (pdfIcerik) navigate(ScreenNames.ShowPdf, { pdfIcerik });
}

/** Fetches a report's PDF when it is first wanted, and keeps it for that report alone. */
export function useReportPdf({ kind, referenceNo = '', requestId, onPdfShareError, asksEachTime }: ReportPdfOptions) {
  const { fetchPdf, isLoading } = usePdfSource(kind);
  const [kept, setKept] = useState<{ referenceNo: string; pdf: string }>();
  const data = !asksEachTime && kept?.referenceNo === referenceNo ? kept.pdf : undefined;
  const referenceOnScreen = useRef<string>(undefined);
  const hasLeft = useHasLeft();

  useEffect(() => {
    referenceOnScreen.current = referenceNo;
    return () => {
      referenceOnScreen.current = undefined;
    };
  }, [referenceNo]);

  async function onBeforeShare() {
    if (data) return data;
    // The score's page says already that it has no report.
    if (!requestId && kind === 'creditScore') return undefined;
    const pdf = requestId ? await fetchPdf({ referansNo: referenceNo, talepId: Number(requestId) || 0 }) : undefined;
    if (referenceOnScreen.current !== referenceNo) return undefined;

    if (pdf) setKept({ referenceNo, pdf });
    // A link may have opened another page meanwhile, and nothing belongs over it.
    if (hasLeft()) return undefined;
    if (!pdf) onPdfShareError();
    return pdf;
  }

  return { data, isLoading, onBeforeShare };
}

function usePdfSource(kind: PdfKind) {
  const { operation, namesRequester } = PDF_SOURCES[kind];
  const requester = useAppSelector(({ auth }) => auth.accountInfo.vkn || auth.accountInfo.tckn);
  const [raporPaylas, sharing] = useRaporPaylasMutation();
  const [getPDF, getting] = useGetPDFMutation();

  async function ask(request: PdfRequest) {
    if (operation === 'raporPaylas') {
      const { data } = await raporPaylas(request);
      return isSuccess(data) ? data.pdfIcerik : undefined;
    }
    const { data } = await getPDF(request);
    return data?.islemSonucu === '1' && !isRefusal(data) ? data.pdfIcerik : undefined;
  }

  /** Base64, or nothing. */
  async function fetchPdf(report: PdfRequest) {
    if (namesRequester && !requester) return undefined;
    const pdf = await ask(namesRequester ? { ...report, talepEdenKimlikNo: requester } : report);
    return typeof pdf === 'string' && pdf.trim() ? pdf : undefined;
  }

  return { fetchPdf, isLoading: sharing.isLoading || getting.isLoading };
}
