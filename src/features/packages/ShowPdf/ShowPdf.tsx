/*
 * Fills the page with one PDF whose content comes in the route's params: useShowPdf prepares it
 * and PdfViewer draws the result. Without params the hook gets undefined.
 */
import { View } from 'react-native';

import { PdfViewer } from '@/components/PdfViewer/PdfViewer';
import { useShowPdf } from '@/components/PdfViewer/useShowPdf';
import type { ScreenProps } from '@/navigation/routeParams';

import { showPDFStyle } from './showPDFStyle';

export function ShowPdf({ route }: ScreenProps<'ShowPdf'>) {
  const pdf = useShowPdf({ data: route.params?.pdfIcerik });

  return (
    <View style={showPDFStyle.container}>
      <PdfViewer pdf={pdf} screen={route.name} />
    </View>
  );
}
