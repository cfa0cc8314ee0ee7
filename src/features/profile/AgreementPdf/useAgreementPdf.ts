/*
 * Joins two steps into one document state: the agreement is read from the server, and its content
 * is then handed to `useShowPdf` to become a file. The content is undefined until the read has a
 * value, so the second step depends on the first.
 */
import { useShowPdf, type ShownPdf } from '@/components/PdfViewer/useShowPdf';
import { SKIP, useRead } from '@/components/screenHooks/useRead';

import { agreementService, readAgreementContent } from '../agreementService';
import type { AgreementPdfParams } from '../profileRoutes';

/** The id is the server's, and must not lead out of the cache folder. */
const fileNameOf = (agreementId: string) => `agreement_${agreementId.replace(/\W/g, '')}.pdf`;

export function useAgreementPdf(params: AgreementPdfParams | undefined) {
  const request = params ? { agreementId: params.agreementId, packageId: params.packageId } : SKIP;
  const detail = useRead(agreementService.endpoints.getAgreementDetail, request, readAgreementContent);
  const file = useShowPdf({ data: detail.value?.content, fileName: params && fileNameOf(params.agreementId) });

  // An idle read means that nothing was asked for, which is not a failure. Loading in either step
  // counts as loading.
  function kindWithoutFile() {
    if (detail.kind === 'idle') return 'missing';
    return detail.kind === 'loading' || file.kind === 'loading' ? 'loading' : 'failed';
  }

  // Either step may have failed, so both are started again.
  function retry() {
    detail.reload();
    file.retry();
  }

  const pdf: ShownPdf = file.kind === 'ready' ? file : { kind: kindWithoutFile(), retry };
  // A refusal is a reply too, so it does not count as a failed fetch.
  const hasReply = detail.kind === 'ready' || detail.kind === 'refused';

  return {
    pdf,
    error: hasReply ? 'PDF creation failed' : 'Failed to fetch agreement data',
    refusal: detail.kind === 'refused' ? detail.message : undefined,
    agreementDate: detail.value?.date || params?.agreementDate,
  };
}
