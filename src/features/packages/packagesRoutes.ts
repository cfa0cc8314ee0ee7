export interface ShowPdfParams {
  /** The document in Base64. */
  pdfIcerik?: string;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    ShowPdf: ShowPdfParams;
  }
}
