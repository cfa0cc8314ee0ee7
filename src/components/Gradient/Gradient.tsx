import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

export interface GradientProps {
  /** One that is to let the ground through is written `#RRGGBBAA`. */
  colors: readonly string[];
  /** Where each colour sits, from 0 to 1; evenly spread when absent. */
  locations?: readonly number[];
  start?: { x: number; y: number };
  end?: { x: number; y: number };
}

const styles = StyleSheet.create({ layer: { position: 'absolute', inset: 0, pointerEvents: 'none' } });

/** A phone drops the alpha of a stop's colour, and goes by the stop's opacity alone. */
function paintOf(color: string) {
  const [, stopColor = color, alpha = 'ff'] = /^(#[\da-f]{6})([\da-f]{2})$/i.exec(color) ?? [];
  return { stopColor, stopOpacity: parseInt(alpha, 16) / 255 };
}

/** A linear gradient that fills its parent, behind the children that follow it. */
export function Gradient({ colors, locations, start = { x: 0, y: 0 }, end = { x: 0, y: 1 } }: GradientProps) {
  const id = useId();
  return (
    <View style={styles.layer} aria-hidden>
      <Svg width="100%" height="100%">
        <LinearGradient id={id} x1={start.x} y1={start.y} x2={end.x} y2={end.y}>
          {colors.map((color, index) => (
            <Stop
              key={index}
              {...paintOf(color)}
              offset={locations?.[index] ?? index / Math.max(colors.length - 1, 1)}
            />
          ))}
        </LinearGradient>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
