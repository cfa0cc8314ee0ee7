/*
 * Draws a notice with a button that shows a report's PDF. The report is loaded from its reference
 * first, and its request id then joins the reference in the PDF hook; a failed share opens the
 * error sheet through the callback.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Notice } from '../parts/Notice';
import { PdfErrorSheet } from '../parts/PdfErrorSheet';
import { useReport } from '../useReport';
import { showPdf, useReportPdf } from '../useReportPdf';

/**
 * Groups the identifiers in the shapes the notice, the button and the error sheet take, so that
 * the component can pass or spread them as they are.
 */
function useShowPDFAreaIds() {
  const screen = useScreenPart();
  return {
    notice: { text: ElementIDs.text(screen, 'infoText'), icon: ElementIDs.icon(screen, 'warning') },
    button: ElementIDs.button(screen, 'infoButton'),
    sheet: ElementIDs.text(screen, 'bottomSheetModal'),
    error: {
      icon: ElementIDs.icon(screen, 'bottomSheetIcon'),
      title: ElementIDs.text(screen, 'bottomSheetErrorTitle'),
      subTitle: ElementIDs.text(screen, 'bottomSheetErrorDesc'),
      button: ElementIDs.button(screen, 'bottomSheetErrorButton'),
    },
  };
}

/** Offers the PDF of a company's report. It loads that report by itself, which makes it the held one. */
export function ShowPDFArea({ text, referenceNo }: { text: string; referenceNo: string | undefined }) {
  const { t } = useAppTranslation();
  const ids = useShowPDFAreaIds();
  const errorSheet = useSheet();
  const report = useReport(referenceNo);
  // The request id is undefined until the report has a value, so this hook is called with it
  // missing at first and again once it is there.
  const pdf = useReportPdf({
    kind: 'commercialRiskReport',
    referenceNo,
    requestId: report.value?.requestId,
    onPdfShareError: errorSheet.open,
    asksEachTime: true,
  });

  // A press does nothing while the report is loading, because the PDF would be asked for without
  // its request id.
  return (
    <Notice text={text} ids={ids.notice}>
      <Button
        variant="outline"
        size="md"
        title={t('financialcompass.viewpdf.button')}
        onPress={() => report.kind !== 'loading' && showPdf(pdf)}
        {...ids.button}
      />
      <PdfErrorSheet sheet={errorSheet} ids={ids.error} {...ids.sheet} />
    </Notice>
  );
}
