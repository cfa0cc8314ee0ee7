import { decodePdf } from '../pdf/decodePdf';
import type { SharedLink, SharedPdf, SharedText, ShareWay } from './shareTypes';

const downloads: string[] = [];

/** False where the browser has no share sheet for this, or refuses to open it. Cancelling counts as done. */
async function offerToShareSheet(data: ShareData) {
  if (!('canShare' in navigator) || !navigator.canShare(data)) return false;
  try {
    await navigator.share(data);
    return true;
  } catch (error) {
    return error instanceof DOMException && error.name === 'AbortError';
  }
}

export async function sharePdf({ base64, fileName, title }: SharedPdf): Promise<void> {
  const file = decodePdf(base64, fileName);
  if (await offerToShareSheet({ files: [file], title })) return;

  const href = URL.createObjectURL(file);
  downloads.push(href);
  Object.assign(document.createElement('a'), { href, download: fileName }).click();
}

export async function shareLink({ url, title, message }: SharedLink): Promise<void> {
  if (!(await offerToShareSheet({ url, title, text: message }))) await navigator.clipboard.writeText(url);
}

/** Call it within the press: a browser refuses both ways at any other time. */
export async function shareText({ title, message }: SharedText): Promise<ShareWay> {
  if (await offerToShareSheet({ title, text: message })) return 'sheet';
  await navigator.clipboard.writeText(message);
  return 'clipboard';
}

export function deleteSharedFiles() {
  for (const href of downloads.splice(0)) URL.revokeObjectURL(href);
}
