/*
 * Shows a PDF from pasted text, without a backend.
 */
import { useState } from 'react';
import { TextInput } from 'react-native';

import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { ShowPdf } from '@/features/packages/ShowPdf/ShowPdf';

/** Paste a document's Base64 into the field. */
export default function Pdf() {
  // Every change of the field goes into the route's params, so the viewer follows the text without
  // a button to confirm it.
  const [pdfIcerik, setPdfIcerik] = useState('');

  return (
    <ScreenWrapper
      screenName="ShowPdf"
      stickyFooterComponent={<TextInput placeholder="Base64" onChangeText={setPdfIcerik} />}
    >
      <ShowPdf route={{ name: 'ShowPdf', params: { pdfIcerik } }} />
    </ScreenWrapper>
  );
}
