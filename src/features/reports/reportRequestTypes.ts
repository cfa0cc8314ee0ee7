import type { ApiResponseEnvelope } from '@/services/api/envelope';

import type { ReportDetail } from './reportTypes';

export interface LatestReport {
  /** The report's product code. */
  urunId: number;
  /** "YYYY-MM-DD HH:mm:ss", local time. */
  urunTarihi: string;
  referansNo: string;
}

export interface LatestReportsResponse extends ApiResponseEnvelope {
  gecmisEnGuncelRaporList?: LatestReport[];
}

export interface ReportDetailRequest {
  referenceNo: string | undefined;
  /** These three name the report behind a commercial limit. */
  reportSource?: string;
  recordId?: number | string;
  reportDate?: string;
}

export interface ReportDetailResponse extends ApiResponseEnvelope {
  reportDetail?: ReportDetail;
}

export interface PdfRequest {
  referansNo: string;
  /** The report's `requestId`. */
  talepId: number;
  /** Who asks: the company's tax number when there is one, else the member's identity number. */
  talepEdenKimlikNo?: string;
}

export interface ShareReportResponse extends ApiResponseEnvelope {
  /** Base64. */
  pdfIcerik?: string;
}

export interface PdfResponse extends ApiResponseEnvelope {
  /** "1" when the PDF exists. */
  islemSonucu?: string;
  /** Base64. */
  pdfIcerik?: string;
}

export interface FinancialFitPdfRequest extends Required<Omit<PdfRequest, 'referansNo'>> {
  raporReferansNo: string;
}

export interface FinancialFitPdfResponse extends ApiResponseEnvelope {
  /** Base64. */
  raporPdfIcerik?: string;
}

export interface SameDayControlRequest {
  /** A number here, though the payment calls send it as text. */
  productId: number | undefined;
  /** Only for a report about another person. */
  requestedTckn?: string;
  /** Only for a report about another company. */
  requestedVkn?: string;
}

export interface SameDayControlResponse extends ApiResponseEnvelope {
  reportGeneratedToday?: boolean;
  /** Of today's report. */
  reportReferenceNo?: string;
}
