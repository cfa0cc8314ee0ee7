import { View } from 'react-native';

import { resolveColor, type ColorProp, type ThemeColors } from '../theme/colors';
import { contrast } from '../theme/contrast';
import { useResponsive } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';
import { iconMap, type IconDrawing, type IconName } from './iconMap';

export type { IconName };

export interface IconProps {
  testID?: string;
  name: IconName;
  /** In points of the design frame. */
  size?: number;
  /** Fills the icon's disc; colours the glyph of an icon without one. */
  color?: ColorProp;
  /** The glyph's colour; holds over `stroke` and `color`. */
  tintColor?: ColorProp;
  stroke?: ColorProp;
  strokeWidth?: number;
  /** The words of an icon that says something by itself. */
  'aria-label'?: string;
}

const GRID = 24;
const ZOOM_ON_DISC = 0.56;

function viewBoxOf(zoom: number) {
  const side = GRID / zoom;
  const origin = (GRID - side) / 2;
  return `${origin} ${origin} ${side} ${side}`;
}

function paintOf({ disc, tone = 'primaryText' }: IconDrawing, fill: ColorProp | undefined, colors: ThemeColors) {
  if (!disc) return { glyph: fill ?? tone };
  const ground = resolveColor(colors, fill ?? disc);
  // On a disc that the caller has made white, the glyph takes the colour that the disc would have had.
  const isPale = (contrast(ground, 'white') ?? Infinity) < 1.5;
  return { disc: ground, glyph: isPale ? disc : 'secondaryText' };
}

export function Icon({
  name,
  size = 36,
  color,
  tintColor,
  stroke,
  strokeWidth,
  testID,
  'aria-label': words,
}: IconProps) {
  const { colors } = useTheme().theme;
  const side = useResponsive().responsiveWidth(size);
  // Some names come from the server's content.
  const drawing: IconDrawing | undefined = iconMap[name];
  if (!drawing) return null;

  const { glyph: Glyph, disc, zoom = disc ? ZOOM_ON_DISC : 1, weight, isSolid } = drawing;
  const paint = paintOf(drawing, color === 'none' ? undefined : color, colors);
  const ink = resolveColor(colors, tintColor ?? stroke ?? paint.glyph);
  const discStyle = paint.disc ? { borderRadius: side / 2, backgroundColor: paint.disc } : undefined;
  const usualWeight = size * zoom > 32 ? 1.5 : 1.8;

  return (
    <View
      testID={testID}
      aria-label={words}
      accessible={words ? true : undefined}
      role={words ? 'img' : undefined}
      style={[{ width: side, height: side }, discStyle]}
    >
      <Glyph
        aria-hidden
        size={side}
        viewBox={viewBoxOf(zoom)}
        color={ink}
        fill={isSolid ? ink : 'none'}
        strokeWidth={strokeWidth ?? weight ?? (disc ? 2.2 : usualWeight)}
      />
    </View>
  );
}
