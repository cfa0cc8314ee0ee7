/*
 * Draws a glyph of three upright dashes, with the same props as the other glyphs of `iconMap`.
 */
import { Path, Svg } from 'react-native-svg';

export interface GlyphProps {
  size: number;
  color: string;
  fill: string;
  strokeWidth: number;
  viewBox: string;
}

/** The connector between the steps of a list. */
export function DashedLine({ size, color, strokeWidth, viewBox }: GlyphProps) {
  // The dashes run from 1 to 5, 10 to 14 and 19 to 23, centred on a grid of 24.
  return (
    <Svg width={size} height={size} viewBox={viewBox}>
      <Path d="M12 1v4m0 5v4m0 5v4" stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" />
    </Svg>
  );
}
