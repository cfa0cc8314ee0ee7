/*
 * Shows a report's PDF with a share button in the header. The hook delivers two reads in sequence,
 * the reply and then the document made of it, and the screen words the failures of each
 * separately.
 */
import { PdfViewer } from '@/components/PdfViewer/PdfViewer';
import { ReadState } from '@/components/ReadState/ReadState';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { ShareButton } from '@/components/ShareButton/ShareButton';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { useReportPdfViewer } from './useReportPdfViewer';

const SCREEN = ScreenNames.FinancialFitPdfScreen;
/** The same in both languages. */
const TITLE = 'Revurazo Rud Raporu';

export function FinancialFitPdfScreen({ route }: ScreenProps<'FinancialFitPdfScreen'>) {
  const { t } = useAppTranslation();
  const { content, pdf, lacksIdentity } = useReportPdfViewer(route.params);
  const notLoaded = t('profile.documentscontracts.notloadedpdf.error');

  // Waits for the document and not just for the reply, so content that can't be turned into a file
  // isn't offered for sharing. What is shared is the content as it came.
  const shareButton = pdf.kind === 'ready' && (
    <ShareButton
      screen={SCREEN}
      type="pdf"
      data={content.value}
      fileName={`${TITLE}.pdf`}
      title={TITLE}
      shareOptions={{ subject: TITLE, message: TITLE }}
    />
  );

  // Until the reply is ready, `ReadState` speaks for it. Its idle text covers a request that was
  // never sent: "not loaded" when the member has no identity number, otherwise "missing".
  return (
    <ScreenWrapper
      screenName={SCREEN}
      headerProps={{ title: TITLE, rightComponent: shareButton, animatedHeader: false }}
    >
      {content.kind === 'ready' ? (
        <PdfViewer pdf={pdf} screen={SCREEN} title={TITLE} failedText={`${notLoaded} PDF creation failed`} />
      ) : (
        <ReadState read={content} texts={{ idle: lacksIdentity ? notLoaded : t('pdf.missing') }} />
      )}
    </ScreenWrapper>
  );
}
