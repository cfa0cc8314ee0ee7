/*
 * Offers a report's PDF in a notice whose text, icon and button title come from the content
 * service. The button is disabled while the PDF loads, which keeps a second press from starting
 * another request.
 */
import { Button } from '@/components/Button/Button';
import { RemoteSvg } from '@/components/RemoteSvg/RemoteSvg';
import { Notice } from '@/features/reports/parts/Notice';
import { showPdf, type ReportPdf } from '@/features/reports/useReportPdf';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** The content decides whether it is offered. */
export function PdfCard({ pdf }: { pdf: ReportPdf }) {
  const { t, c } = useAppTranslation();
  // The switch arrives as text and is compared without regard to case; anything but 'true' hides
  // the card.
  if (t('financialreports.viewpdf.isactive').toLowerCase() !== 'true') return null;
  const { image } = c('financialreports.viewpdf');

  return (
    <Notice
      text={t('financialreports.viewpdf')}
      icon={image ? <RemoteSvg uri={storageUri(image)} width={20} height={20} /> : undefined}
    >
      <Button
        variant="outline"
        size="md"
        title={t('financialreports.viewpdf.button')}
        disabled={pdf.isLoading}
        onPress={() => showPdf(pdf)}
      />
    </Notice>
  );
}
