import { BackHandler } from 'react-native';

/** Hears Android's back key. The newest listener is asked first, and keeps the press to itself by answering true. */
export function onHardwareBack(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
