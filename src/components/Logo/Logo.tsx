import { Circle, Path, Svg } from 'react-native-svg';

import { Palette } from '../theme/palette';
import { MARK, WORDMARK } from './logoShapes';

const TONES = {
  brand: { mark: Palette.GOVERNOR_BAY, word: Palette.MADISON },
  white: { mark: Palette.WHITE, word: Palette.WHITE },
};

type LogoTone = keyof typeof TONES;

/** Without a `width` the logo fits itself into its parent. */
export function Logo({ width, tone = 'brand' }: { width?: number; tone?: LogoTone }) {
  const height = width && (width * MARK.side) / WORDMARK.width;
  return (
    <Svg width={width ?? '100%'} height={height ?? '100%'} viewBox={`0 0 ${WORDMARK.width} ${MARK.side}`}>
      <Path
        d={MARK.stroke}
        fill="none"
        stroke={TONES[tone].mark}
        strokeWidth={MARK.strokeWidth}
        strokeLinecap="round"
      />
      <Circle {...MARK.point} fill={Palette.BLAZE_ORANGE} />
      <Path d={WORDMARK.outline} fill={TONES[tone].word} />
    </Svg>
  );
}
