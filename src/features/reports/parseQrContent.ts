export interface ParsedQrContent {
  /** Empty when the text names nobody. */
  tcknVkn: string;
  isTckn: boolean;
}

/** The drawer of a cheque. The seventh field of its QR text is an identity number, or "0" and a tax number. */
export function parseQrContent(qrContent: string): ParsedQrContent {
  const drawer = qrContent.split(' ')[6];
  if (drawer?.length !== 11) return { tcknVkn: '', isTckn: false };
  return drawer.startsWith('0') ? { tcknVkn: drawer.slice(1), isTckn: false } : { tcknVkn: drawer, isTckn: true };
}
