import { Camera, CameraView, type BarcodeSettings } from 'expo-camera';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { log } from '../log/log';
import { canOpenCameraSettings, guardStreams, hasCamera, loadDecoder, onCameraPermissionChange } from './cameraHost';
import type { CameraAccess, CodeCameraProps } from './cameraTypes';
import { spreadOf, zoomAfter } from './pinchZoom';

const CODE_TYPES: BarcodeSettings = {
  barcodeTypes: ['qr', 'ean13', 'code128', 'code39', 'code93', 'ean8', 'datamatrix'],
};

async function accessBy(question: typeof Camera.getCameraPermissionsAsync): Promise<CameraAccess> {
  try {
    return (await hasCamera()) ? `${(await question()).status}` : 'absent';
  } catch (error) {
    log.error('The camera permission could not be read', error);
    return 'undetermined';
  }
}

export const camera = {
  readAccess: () => accessBy(Camera.getCameraPermissionsAsync),
  requestAccess: () => accessBy(Camera.requestCameraPermissionsAsync),
  onAccessChange: onCameraPermissionChange,
  canOpenSettings: canOpenCameraSettings,
};

/** The back camera, or any where there is none. It runs for as long as it is drawn: only iOS could pause it. */
export function CodeCamera({ onCode, onFailure }: CodeCameraProps) {
  const [zoom, setZoom] = useState(0);
  const spread = useRef(0);
  // A browser's view keeps calling the handler of its first drawing.
  const latestOnCode = useRef(onCode);
  useLayoutEffect(() => {
    latestOnCode.current = onCode;
    return () => void (latestOnCode.current = () => {});
  });

  useLayoutEffect(guardStreams, []);
  // The view would go on showing pictures in which it never finds a code.
  const reportFailure = useEffectEvent(onFailure);
  useEffect(() => void loadDecoder().catch(() => reportFailure()), []);

  function followFingers({ nativeEvent }: GestureResponderEvent) {
    const before = spread.current;
    const now = spreadOf(nativeEvent.touches);
    spread.current = now;
    setZoom(current => zoomAfter(current, before, now));
  }

  return (
    <View
      aria-hidden
      style={styles.fill}
      onStartShouldSetResponder={() => true}
      onResponderStart={() => (spread.current = 0)}
      onResponderMove={followFingers}
    >
      <CameraView
        style={StyleSheet.absoluteFill}
        facing="back"
        zoom={zoom}
        barcodeScannerSettings={CODE_TYPES}
        onBarcodeScanned={({ data }) => latestOnCode.current(data)}
        onMountError={onFailure}
      />
    </View>
  );
}

// Without `touchAction` a browser would take the pinch, and enlarge the page.
const styles = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill, ...({ touchAction: 'none' } as object) } });
