import type { ReactNode } from 'react';

export interface PdfViewProps {
  /** As `writePdfFile` gave it. */
  uri: string;
  /** Names the document, for screen readers and for a saved copy. */
  title: string;
  /** Seen around the pages. */
  groundColor: string;
  onError: (error: unknown) => void;
  /** Drawn instead where a PDF cannot stand inside a page; `open` hands the file to the system. */
  renderOpener: (open: () => void) => ReactNode;
  testID: string;
}
