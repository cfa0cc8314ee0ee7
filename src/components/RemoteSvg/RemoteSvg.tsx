import { View } from 'react-native';

import { RemotePicture } from '@/platform/remotePicture/remotePicture';
import type { RemotePictureProps } from '@/platform/remotePicture/remotePictureTypes';

type RemoteSvgProps = Partial<RemotePictureProps> & Pick<RemotePictureProps, 'uri'>;

/** A vector picture from the object storage, at a fixed size. Touches go to whatever holds it. */
export function RemoteSvg({ uri, width = 24, height = 24 }: RemoteSvgProps) {
  return (
    <View aria-hidden style={{ width, height, overflow: 'hidden', pointerEvents: 'none' }}>
      <RemotePicture uri={uri} width={width} height={height} />
    </View>
  );
}
