export interface BankViewProps {
  /** The HTML that leads to the bank: the body of the first page. */
  formContent: string;
  /** What the first page's relative addresses resolve against, and where the bank's last page posts to. */
  baseUrl: string;
  /** For screen readers. */
  title: string;
  /** Gets the forms of a page as JSON text. True means that they end the visit: the page is stopped. */
  onForms: (message: string) => boolean;
  onLoadStart: () => void;
  /** The page is shown. It may lead nowhere where one has come with an error status, or where that cannot be seen. */
  onLoadEnd: (mayBeDeadEnd: boolean) => void;
  /** A page could not be fetched. */
  onLoadFailure: () => void;
}
