import type { ImageSourcePropType } from 'react-native';
import { LocalSvg } from 'react-native-svg/css';

/** Draws an SVG file packaged with the application over the whole of its parent. */
export function VectorFile({ file, resizeMode }: { file: ImageSourcePropType; resizeMode: 'cover' | 'contain' }) {
  const fit = resizeMode === 'cover' ? 'slice' : 'meet';
  return <LocalSvg asset={file} width="100%" height="100%" preserveAspectRatio={`xMidYMid ${fit}`} />;
}
