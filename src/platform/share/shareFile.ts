import { File, Paths } from 'expo-file-system';
import { Platform, Share } from 'react-native';
import ShareSheet from 'react-native-share';

import { SHARE_ICON } from './shareIcon';
import type { SharedLink, SharedPdf, SharedText, ShareWay } from './shareTypes';

/** Writes the document into the cache and opens the share sheet on it. Cancelling the sheet is no failure. */
export async function sharePdf({ base64, fileName, title, subject }: SharedPdf): Promise<void> {
  const file = new File(Paths.cache, fileName);
  file.create({ overwrite: true });
  file.write(base64, { encoding: 'base64' });

  const heading = Platform.OS === 'ios' ? title : subject;
  const type = 'application/pdf';
  await ShareSheet.open({ url: file.uri, type, title: heading, subject: heading, failOnCancel: false });
}

export async function shareLink({ url, title, subject, message }: SharedLink): Promise<void> {
  // Android's sheet takes a text only.
  const text = Platform.OS === 'ios' ? message : [message, url].filter(Boolean).join(' ');
  await Share.share({ url, title, message: text }, { subject });
}

/** iOS heads its sheet with our title and icon. Android's sheet shows no icon over a text. */
export async function shareText({ title, message }: SharedText): Promise<ShareWay> {
  const source = {
    placeholderItem: { type: 'url', content: SHARE_ICON },
    item: { default: { type: 'text', content: message } },
    subject: { default: title },
    linkMetadata: { title, base64Icon: SHARE_ICON },
  } as const;
  const content = Platform.OS === 'ios' ? { activityItemSources: [source] } : { title, subject: title, message };
  await ShareSheet.open({ ...content, failOnCancel: false });
  return 'sheet';
}

/** Both systems keep there what a member has chosen or taken for a photo, and what was cut out of it. */
const PHOTO_FOLDERS = ['ImagePicker', 'ImageManipulator'];

/** Removes the documents and photos that a member left in the cache, in this run or an earlier one. */
export function deleteSharedFiles() {
  for (const entry of Paths.cache.list()) {
    const isLeft = entry instanceof File ? /^\.pdf$/i.test(entry.extension) : PHOTO_FOLDERS.includes(entry.name);
    if (isLeft) entry.delete();
  }
}
