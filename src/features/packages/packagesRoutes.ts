export interface ShowPdfParams {
  /** The document in Base64. */
  pdfIcerik?: string;
}

interface TabParams {
  /** One of `PACKAGE_TAB_INDEX`. It counts when the page is created. */
  tabIndex?: number;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    Packages: TabParams;
    IndividualPackageDetail: undefined;
    IndividualPackageGroupDetail: undefined;
    CommercialPackageDetail: undefined;
    MyPackages: TabParams;
    RegularReportSettings: { packageSalesId?: number };
    CreateRefundRequest: undefined;
    ShowPdf: ShowPdfParams;
  }
}
