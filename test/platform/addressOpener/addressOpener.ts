import { config } from '@/config';

export const addressOpener = {
  open: jest.fn(async (_address: string) => {}),
  canOpen: jest.fn(async (_address: string) => true),
  openSettings: jest.fn(async () => {}),
  openNewVersion: () => addressOpener.open(addressOpener.storePage),
  storePage: config.STORE_URL_IOS,
};
