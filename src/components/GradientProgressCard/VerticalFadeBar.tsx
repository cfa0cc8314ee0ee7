import { useId } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

interface VerticalFadeBarProps {
  height: number;
  right: DimensionValue;
  /** At its foot; towards the top it fades away. */
  color?: string;
}

const WIDTH = 2;

/** A thin line that stands on its parent's lower edge. */
export function VerticalFadeBar({ height, right, color = '#BFBFBF' }: VerticalFadeBarProps) {
  const id = useId();
  return (
    <View style={[styles.bar, { right }]} aria-hidden>
      <Svg width={WIDTH} height={height}>
        <LinearGradient id={id} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor="#FFFFFF" stopOpacity={0} />
          <Stop offset={1} stopColor={color} />
        </LinearGradient>
        <Rect width={WIDTH} height={height} fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute', bottom: 0, marginRight: -WIDTH / 2 } });
