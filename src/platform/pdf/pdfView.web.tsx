import type { PdfViewProps } from './pdfViewTypes';

/** A page as wide as the frame, and no list of pages beside it. */
const VIEW = '#view=FitH&navpanes=0';

export function PdfView({ uri, title, groundColor, renderOpener, testID }: PdfViewProps) {
  const open = () => Object.assign(document.createElement('a'), { href: uri, download: `${title}.pdf` }).click();
  if (!navigator.pdfViewerEnabled) return <>{renderOpener(open)}</>;

  // No sandbox: browsers refuse to start their viewer in one.
  return (
    <iframe
      src={uri + VIEW}
      title={title}
      data-testid={testID}
      style={{ flex: 1, width: '100%', minHeight: 0, border: 0, backgroundColor: groundColor }}
    />
  );
}
