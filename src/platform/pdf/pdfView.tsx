/*
 * Draws the PDF at `uri` with the native viewer, in a view that grows to fill its parent, and
 * passes the viewer's failures to `onError`.
 */
import { View } from 'react-native';
import Pdf from 'react-native-pdf';

import type { PdfViewProps } from './pdfViewTypes';

export function PdfView({ uri, groundColor, onError, testID }: PdfViewProps) {
  return (
    <View testID={testID} style={{ flex: 1 }}>
      <Pdf source={{ uri }} trustAllCerts={false} onError={onError} style={{ flex: 1, backgroundColor: groundColor }} />
    </View>
  );
}
