import { BackHandler } from 'react-native';

/** Android's Back, or the browser's. The newest handler is asked first, and answers true when it took the press. */
export function onBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
