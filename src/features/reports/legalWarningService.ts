/*
 * Adds a query that fetches three legal warning texts in one post, and a curried reader that picks
 * one of them from the reply and turns its written line breaks into real ones.
 */
import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { textOf } from '@/services/api/replyFields';
import { Endpoints } from '@/services/endpoints';
import { metadataRequest } from '@/services/onboardingService';

export interface LegalWarningTexts extends ApiResponseEnvelope {
  riskReportLegalWarning?: string;
  indexedCheckReportLegalWarning?: string;
  qrCheckReportLegalWarning?: string;
}

/**
 * Leaves the envelope's own fields out, so a text field added above becomes a kind by itself,
 * while a field of the envelope can't be asked for.
 */
export type LegalWarningKind = Exclude<keyof LegalWarningTexts, keyof ApiResponseEnvelope>;

export const legalWarningService = apiService.injectEndpoints({
  endpoints: build => ({
    getLegalWarning: build.query<LegalWarningTexts, void>({
      query: post(
        Endpoints.Metadata.All,
        metadataRequest('RR_LEGAL_WARNING', 'ICR_LEGAL_WARNING', 'QCR_LEGAL_WARNING'),
      ),
      keepUnusedDataFor: 300,
    }),
  }),
});

/** The server writes a line break as a backslash and an n. */
export const readLegalWarning = (kind: LegalWarningKind) => (reply: LegalWarningTexts) =>
  textOf(reply[kind]).replaceAll('\\n', '\n');
