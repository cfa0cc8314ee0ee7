import { config } from '@/config';

// Addresses come from the server and from content: one such as `javascript:` would run inside this page.
const PAGES = ['http:', 'https:'];
const OTHER_APPLICATIONS = ['tel:', 'mailto:', 'sms:', 'market:', 'itms-apps:'];

function schemeOf(address: string) {
  try {
    return new URL(address).protocol;
  } catch {
    return '';
  }
}

export const addressOpener = {
  async open(address: string) {
    const scheme = schemeOf(address);
    if (PAGES.includes(scheme)) window.open(address, '_blank', 'noopener');
    else if (OTHER_APPLICATIONS.includes(scheme)) window.open(address, '_self');
    else throw new Error('This address cannot be opened.');
  },
  canOpen: async (address: string) => [...PAGES, ...OTHER_APPLICATIONS].includes(schemeOf(address)),
  openSettings: async () => {},
  /** A browser gets the new version with the page. Nothing must follow: a sheet that closes would call off the reload. */
  openNewVersion() {
    location.reload();
    return new Promise<void>(() => {});
  },
  storePage: config.STORE_URL_ANDROID,
};
