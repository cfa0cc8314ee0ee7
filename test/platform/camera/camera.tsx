import { View } from 'react-native';

import type { CameraAccess, CodeCameraProps } from '@/platform/camera/cameraTypes';

let access: CameraAccess = 'granted';

export function setCameraAccess(next: CameraAccess) {
  access = next;
}

export const camera = {
  readAccess: async () => access,
  requestAccess: async () => access,
  onAccessChange: () => () => {},
  canOpenSettings: true,
};

/** A test shows it a code with `fireEvent(view, 'code', text)`. */
export const CodeCamera = (props: CodeCameraProps) => <View testID="camera" {...props} />;
