import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { log } from '@/platform/log/log';

/** The page that the server named, or else the application's page in the store. */
export function openUpdateTarget(link: string | null) {
  addressOpener.open(link || addressOpener.storePage).catch(error => log.error('The update page did not open:', error));
}
