import type { TextProps } from 'react-native';

import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { log } from '@/platform/log/log';

/** Makes a piece of text lead to a web page outside the application. `takesPress` is asked at each press. */
export const textLink = (address: string, takesPress: () => boolean): TextProps => ({
  role: 'link',
  onPress() {
    if (!takesPress()) return;
    addressOpener.open(address).catch((error: unknown) => log.error('A link did not open:', error));
  },
});
