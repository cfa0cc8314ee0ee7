import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { log } from '@/platform/log/log';

/** The page that the server named, or else wherever this device gets its new version. */
export function openUpdateTarget(link: string | null) {
  const opening = link ? addressOpener.open(link) : addressOpener.openNewVersion();
  return opening.catch(error => log.error('The new version could not be opened:', error));
}
