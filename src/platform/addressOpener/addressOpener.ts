import { Linking, Platform } from 'react-native';

import { config } from '@/config';

/** Hands an address to whatever opens it outside the application: the browser, the dialler, the mail, the store. */
export const addressOpener = {
  /** Rejects when nothing can open the address. */
  async open(address: string) {
    await Linking.openURL(address);
  },
  /** iOS rejects the question for a scheme that the build does not list, and the server may name any. */
  canOpen: (address: string) => Linking.canOpenURL(address).catch(() => false),
  /** The application's page in the system settings. */
  openSettings: () => Linking.openSettings(),
  /** Rejects like `open`. */
  openNewVersion: () => addressOpener.open(addressOpener.storePage),
  storePage: Platform.OS === 'ios' ? config.STORE_URL_IOS : config.STORE_URL_ANDROID,
};
