/*
 * Draws the picture on a card's delete button: a bin on a pale disc, ringed by circles that fade
 * outwards.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { Icon } from '../Icon/Icon';
import { Palette } from '../theme/palette';

const SIDE = 116;
const CENTRE = SIDE / 2;
/**
 * Measured from a centre at 58. The radius of 68 reaches beyond the sides, so only its pieces near
 * the corners fall inside the square. Each radius is also a React key and must be unique.
 */
const ARCS = [
  { r: 40, strokeOpacity: 0.35 },
  { r: 54, strokeOpacity: 0.22 },
  { r: 68, strokeOpacity: 0.12 },
];

/** A bin amid the arcs, for a red ground. */
export function DeleteDrawing() {
  return (
    <View aria-hidden style={styles.square}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width={SIDE} height={SIDE}>
          <Circle cx={CENTRE} cy={CENTRE} r={27} fill={Palette.WHITE} fillOpacity={0.18} />
          {ARCS.map(arc => (
            <Circle key={arc.r} cx={CENTRE} cy={CENTRE} fill="none" stroke={Palette.WHITE} {...arc} />
          ))}
        </Svg>
      </View>
      <Icon name="delete" size={28} />
    </View>
  );
}

const styles = StyleSheet.create({
  square: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
});
