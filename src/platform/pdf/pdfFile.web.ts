/*
 * Keeps a PDF in the browser's memory behind an object URL, which holds the bytes until
 * `deletePdfFile` revokes it.
 */
import { decodePdf } from './decodePdf';

export function writePdfFile(base64: string, name = 'Veltora.pdf'): string {
  return URL.createObjectURL(decodePdf(base64, name));
}

export function deletePdfFile(uri: string) {
  URL.revokeObjectURL(uri);
}
