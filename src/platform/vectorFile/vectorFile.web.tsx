import { Image, type ImageSourcePropType } from 'react-native';

const WHOLE = { width: '100%', height: '100%' } as const;

export function VectorFile({ file, resizeMode }: { file: ImageSourcePropType; resizeMode: 'cover' | 'contain' }) {
  return <Image source={file} resizeMode={resizeMode} style={WHOLE} />;
}
