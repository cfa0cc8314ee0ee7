import { BackHandler } from 'react-native';

import type { BackButtonHandler } from './backHandlers';

/** Android's Back, or the browser's. The newest handler is asked first. Screens use `useBackRule`. */
export function onBackButton(handler: BackButtonHandler): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => handler('phone'));
  return () => subscription.remove();
}
