import { View } from 'react-native';

import { RemotePicture } from '@/platform/remotePicture/remotePicture';

interface RemoteSvgProps {
  uri: string;
  width?: number | `${number}%`;
  height?: number | `${number}%`;
}

/** A vector picture from the object storage, at a fixed size. Touches go to whatever holds it. */
export function RemoteSvg({ uri, width = 24, height = 24 }: RemoteSvgProps) {
  return (
    <View aria-hidden style={{ width, height, overflow: 'hidden', pointerEvents: 'none' }}>
      <RemotePicture uri={uri} />
    </View>
  );
}
