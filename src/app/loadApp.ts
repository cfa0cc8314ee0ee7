import { log } from '@/platform/log/log';

/** Everything but the splash. Nothing when its file does not arrive. */
export async function loadApp() {
  try {
    return await import('./App');
  } catch (error) {
    log.error('The application could not be loaded:', error);
    return undefined;
  }
}
