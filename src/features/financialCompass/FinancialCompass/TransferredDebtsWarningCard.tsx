/*
 * Shows a notice with a button that requests the report's PDF and opens it, or explains in a sheet
 * why it cannot. The hook below owns the request and both sheets, and the component only places
 * them. A press runs `handleFetch`, whose answer goes through `show` whether the call succeeded or
 * failed. From there it ends in exactly one of three ways: the PDF screen, the error sheet or the
 * notice sheet.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { useLookup } from '@/components/screenHooks/useLookup';
import { Notice } from '@/features/reports/parts/Notice';
import { PdfErrorSheet } from '@/features/reports/parts/PdfErrorSheet';
import type { PdfRequest, PdfResponse } from '@/features/reports/reportRequestTypes';
import { reportService } from '@/features/reports/reportService';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isRefusal } from '@/services/api/envelope';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** The debts that were handed to asset management companies stand in the report's PDF alone. */
export function TransferredDebtsWarningCard({ text, request }: { text: string; request: PdfRequest }) {
  const { t, c } = useAppTranslation();
  const screen = useScreenPart();
  const { handleFetch, errorSheet, emptySheet } = useTransferredDebtsWarning(request);
  // Both sheets carry the same element ids; `show` opens just one of them for a reply.
  const sheetIds = ElementIDs.text(screen, 'bottomSheetModal');

  return (
    <Notice text={text} ids={{ text: ElementIDs.text(screen, 'infoText') }}>
      <Button
        variant="outline"
        size="md"
        title={t('financialcompass.viewpdf.button')}
        onPress={handleFetch}
        {...ElementIDs.button(screen, 'infoButton')}
      />
      <PdfErrorSheet sheet={errorSheet} {...sheetIds} />
      <NoticeSheet
        sheet={emptySheet}
        snapPoints={['45%']}
        isPadding={false}
        title={t('financialcompass.pdfreportwarning')}
        subTitle={c('financialcompass.pdfreportwarning').desc}
        buttonTitle={t('common.close.button')}
        {...sheetIds}
      />
    </Notice>
  );
}

function useTransferredDebtsWarning(request: PdfRequest) {
  const getPdf = useLookup(reportService.endpoints.getPDF);
  // The first says that no PDF was made, the second that it cannot be had just now.
  const errorSheet = useSheet();
  const emptySheet = useSheet();

  // Content is looked at first, so a failed call whose reply carries a PDF and is no refusal still
  // opens it. Without usable content, an `islemSonucu` of '0' opens the error sheet. Anything
  // else, including no reply at all, falls to the last branch.
  function show(reply: PdfResponse | undefined) {
    if (reply?.pdfIcerik && !isRefusal(reply)) navigate(ScreenNames.ShowPdf, { pdfIcerik: reply.pdfIcerik });
    else if (reply?.islemSonucu === '0') errorSheet.open();
    else emptySheet.open();
  }

  // This reply need not name its success: its content tells.
  const handleFetch = () =>
    request.talepId || request.referansNo
      ? getPdf.send(request, { onSuccess: show, onFailure: ({ reply }) => show(reply) })
      : errorSheet.open();

  // A request with neither `talepId` nor `referansNo` is never sent: `handleFetch` opens the error
  // sheet at once.
  return { handleFetch, errorSheet, emptySheet };
}
