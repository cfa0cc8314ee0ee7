import { BarcodeDetector, prepareZXingModule } from 'barcode-detector';
import { CameraView } from 'expo-camera';

// Left alone, the decoder would be fetched from a public address and run unchecked. It is served with the site.
const DECODER: string = require('zxing-wasm/reader/zxing_reader.wasm');
const pointToOwnFile = () => prepareZXingModule({ overrides: { locateFile: () => DECODER } });
pointToOwnFile();

export async function loadDecoder() {
  const hasOwnDecoder = Reflect.get(globalThis, 'BarcodeDetector') !== BarcodeDetector;
  if (hasOwnDecoder) return;
  try {
    await prepareZXingModule({ fireImmediately: true });
  } catch (error) {
    // The failure is remembered until the settings are given anew.
    pointToOwnFile();
    throw error;
  }
}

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

const streams = new Set<MediaStream>();
let views = 0;
let isGuarding = false;

function stopUnwatchedStreams() {
  if (views > 0) return;
  for (const stream of streams) stream.getTracks().forEach(track => track.stop());
  streams.clear();
}

function collectStreams(devices: MediaDevices) {
  const open = devices.getUserMedia.bind(devices);
  devices.getUserMedia = async constraints => {
    const stream = await open(constraints);
    streams.add(stream);
    stopUnwatchedStreams();
    return stream;
  };
}

/**
 * For as long as a view is drawn. The view stops only a stream that has reached it, and hands out none: one that
 * arrives after the view has gone would leave the camera on. Nothing else in the application opens streams.
 */
export function guardStreams() {
  if (!isGuarding) collectStreams(navigator.mediaDevices);
  isGuarding = true;
  views += 1;
  return () => {
    views -= 1;
    stopUnwatchedStreams();
  };
}
