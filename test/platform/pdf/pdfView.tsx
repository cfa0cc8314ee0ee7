import { Text } from 'react-native';

import type { PdfViewProps } from '../../../src/platform/pdf/pdfViewTypes';
import { pdfFiles } from './pdfFile';

/** Shows the file's Base64 as a text. `fireEvent(view, 'error', …)` plays a document that cannot be read. */
export function PdfView({ uri, testID }: PdfViewProps) {
  return <Text testID={testID}>{pdfFiles.get(uri)}</Text>;
}
