import { useRef } from 'react';
import { View } from 'react-native';

import { Pressable } from '../Pressable/Pressable';
import { Text } from '../Text/Text';
import type { ColorProp } from '../theme/colors';
import { useThemedStyle } from '../theme/useThemedStyle';
import type { ChartGeometry } from './chartGeometry';
import { lineChartStyle } from './lineChartStyle';

interface MonthProps {
  point: ChartGeometry['points'][number];
  /** Of the touch areas, which must not reach over a neighbour's. */
  width: number;
  isSelected: boolean;
  isLabelled: boolean;
  textColor: ColorProp;
  onToggle: () => void;
}

/** A point's label and its two touch areas. The label is also the point's place for a keyboard and a screen reader. */
export function Month({
  point: { x, y, ay, yil, score, isUncounted },
  width,
  isSelected,
  isLabelled,
  textColor,
  onToggle,
}: MonthProps) {
  const styles = useThemedStyle(lineChartStyle);
  const press = useEarlyPress(onToggle);
  const column = { left: x - width / 2, width };
  const color = isSelected ? 'secondaryText' : textColor;

  return (
    <>
      <Pressable {...press} accessible={false} tabIndex={-1} aria-hidden style={[styles.dotArea, column, { top: y }]} />
      <Pressable
        {...press}
        role="button"
        aria-label={`${[ay, yil].filter(Boolean).join(' ')}: ${isUncounted ? '-' : score}`}
        aria-expanded={isSelected}
        style={[styles.labelArea, column]}
      >
        {isLabelled && (
          <View style={[styles.label, !yil && styles.shortLabel, isSelected && styles.selectedLabel]}>
            <Text font="DMSansMedium" variant="xxs" color={color} maxFontSizeMultiplier={1.1}>
              {ay}
            </Text>
            {yil ? (
              <Text font="DMSansMedium" variant="xxs" color={color} maxFontSizeMultiplier={1.1}>
                {yil}
              </Text>
            ) : null}
          </View>
        )}
      </Pressable>
    </>
  );
}

/** Acts when a finger, a mouse button or a key goes down. A screen reader has no such moment, only the press. */
function useEarlyPress(action: () => void) {
  const hasActed = useRef(false);
  return {
    onPressIn() {
      hasActed.current = true;
      action();
    },
    onPress() {
      if (!hasActed.current) action();
      hasActed.current = false;
    },
  };
}
