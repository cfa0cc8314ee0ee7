import { useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Picture } from '../Picture/Picture';
import { Text } from '../Text/Text';
import { useResponsive } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';
import { useThemedStyle } from '../theme/useThemedStyle';
import { chartGeometry, type ChartSize, type ScorePoint } from './chartGeometry';
import { LABEL_WIDTH, lineChartStyle } from './lineChartStyle';
import { Month } from './Month';
import { Plot, type GridProps } from './Plot';

export interface LineChartProps {
  testID?: string;
  /** `defaultMonthIndex` is selected at first; a later change of it moves nothing. */
  dataProps: { data: ScorePoint[]; defaultMonthIndex?: number };
  styleProps?: ChartSize & {
    dotColor?: string;
    lineColor?: string;
    tooltipBgColor?: string;
    chartBgColor?: string;
    textColor?: string;
    customChartStyle?: StyleProp<ViewStyle>;
    topContentStyle?: StyleProp<ViewStyle>;
  };
  gridProps?: GridProps;
  topContentChildren?: ReactNode;
}

/** A few months of scores. Touching a month shows its score; touching it again hides it. */
export function LineChart({ dataProps, styleProps = {}, gridProps = {}, topContentChildren, ...ids }: LineChartProps) {
  const styles = useThemedStyle(lineChartStyle);
  const { colors } = useTheme().theme;
  const responsive = useResponsive();
  const [selectedIndex, setSelectedIndex] = useState(dataProps.defaultMonthIndex);

  const { textColor = 'secondaryText' } = styleProps;
  const chartBgColor = styleProps.chartBgColor ?? colors.darkBlue;
  const tooltipBgColor = styleProps.tooltipBgColor ?? colors.primary;
  const geometry = chartGeometry(dataProps.data, styleProps, responsive);
  const { width, height, step, points } = geometry;
  const selected = selectedIndex === undefined ? undefined : { index: selectedIndex, point: points[selectedIndex] };
  // A long series has no room for every label: those that stay are counted from the selected one.
  const labelInterval = Math.ceil(responsive.responsiveWidth(LABEL_WIDTH - 4) / step);

  return (
    <Picture
      name="chartGradient"
      style={[styles.box, styleProps.customChartStyle, { backgroundColor: chartBgColor }]}
      {...ids}
    >
      <View style={[styles.heading, styleProps.topContentStyle]}>{topContentChildren}</View>
      <View style={[styles.canvas, { width, height }]}>
        <Plot {...styleProps} geometry={geometry} grid={gridProps} selectedIndex={selectedIndex} />
        {points.map((point, index) => (
          <Month
            key={index}
            point={point}
            width={Math.min(step, responsive.responsiveWidth(60))}
            isSelected={index === selectedIndex}
            isLabelled={(index - (selectedIndex ?? 0)) % labelInterval === 0}
            textColor={textColor}
            onToggle={() => setSelectedIndex(current => (current === index ? undefined : index))}
          />
        ))}
        {selected?.point && (
          <View style={[styles.bubble, geometry.bubbleOf(selected.index), { backgroundColor: tooltipBgColor }]}>
            <Text font="DMSansBold" color="secondaryText" maxFontSizeMultiplier={1.1}>
              {selected.point.score}
            </Text>
          </View>
        )}
      </View>
    </Picture>
  );
}
