import { decodePdf } from './decodePdf';

export function writePdfFile(base64: string): string {
  return URL.createObjectURL(decodePdf(base64, 'Veltora.pdf'));
}

export function deletePdfFile(uri: string) {
  URL.revokeObjectURL(uri);
}
