import { prepareZXingModule } from 'barcode-detector';
import { CameraView } from 'expo-camera';

// Left alone, the decoder would be fetched from a public address and run unchecked. It is served with the site.
const DECODER: string = require('zxing-wasm/reader/zxing_reader.wasm');
prepareZXingModule({ overrides: { locateFile: () => DECODER } });

export const hasCamera = () => CameraView.isAvailableAsync();

export const canOpenCameraSettings: boolean = false;

/** The permission is given beside the address bar, with the page still in sight. */
export function onCameraPermissionChange(listener: () => void) {
  const watch = new AbortController();
  navigator.permissions?.query({ name: 'camera' }).then(
    status => status.addEventListener('change', listener, { signal: watch.signal }),
    // Not every browser knows the camera's permission by name.
    () => {},
  );
  return () => watch.abort();
}
