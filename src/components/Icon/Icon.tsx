import { View } from 'react-native';

import type { ElementIdProps } from '../elementIds/elementIds';
import { resolveColor, type ColorProp } from '../theme/colors';
import { useResponsive } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';
import { iconMap, type IconDrawing, type IconName } from './iconMap';

export type { IconName };

export interface IconProps extends Partial<ElementIdProps> {
  name: IconName;
  /** In points of the design frame. */
  size?: number;
  /** Fills the icon's disc; colours the glyph of an icon without one. */
  color?: ColorProp;
  /** The glyph's colour; holds over `stroke` and `color`. */
  tintColor?: ColorProp;
  stroke?: ColorProp;
  strokeWidth?: number;
}

const GRID = 24;
const ZOOM_ON_DISC = 0.56;

function viewBoxOf(zoom: number) {
  const side = GRID / zoom;
  const origin = (GRID - side) / 2;
  return `${origin} ${origin} ${side} ${side}`;
}

export function Icon({
  name,
  size = 36,
  color,
  tintColor,
  stroke,
  strokeWidth,
  testID,
  accessibilityLabel,
}: IconProps) {
  const { colors } = useTheme().theme;
  const side = useResponsive().responsiveWidth(size);
  // Some names come from the server's content.
  const drawing: IconDrawing | undefined = iconMap[name];
  if (!drawing) return null;

  const { glyph: Glyph, disc, tone = 'primaryText', zoom = disc ? ZOOM_ON_DISC : 1, weight, isSolid } = drawing;
  const fill = color === 'none' ? undefined : color;
  const ink = resolveColor(colors, tintColor ?? stroke ?? (disc ? 'secondaryText' : (fill ?? tone)));
  const discStyle = disc && { borderRadius: side / 2, backgroundColor: resolveColor(colors, fill ?? disc) };

  return (
    <View
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      role={accessibilityLabel ? 'img' : undefined}
      style={[{ width: side, height: side }, discStyle]}
    >
      <Glyph
        size={side}
        viewBox={viewBoxOf(zoom)}
        color={ink}
        fill={isSolid ? ink : 'none'}
        strokeWidth={strokeWidth ?? weight ?? (size * zoom > 32 ? 1.5 : 1.8)}
      />
    </View>
  );
}
