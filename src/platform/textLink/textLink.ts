import type { TextProps } from 'react-native';

import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { log } from '@/platform/log/log';

/** Makes a piece of text lead to a web page outside the application. */
export const textLink = (address: string): TextProps => ({
  role: 'link',
  onPress: () => void addressOpener.open(address).catch((error: unknown) => log.error('A link did not open:', error)),
});
