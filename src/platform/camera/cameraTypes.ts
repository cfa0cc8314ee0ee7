/** `absent`: the device has no camera, or it does not start. */
export type CameraAccess = 'granted' | 'denied' | 'undetermined' | 'absent';

export interface CodeCameraProps {
  /** Told of every code in sight, again and again while it stays there. */
  onCode: (text: string) => void;
  onFailure: () => void;
}
