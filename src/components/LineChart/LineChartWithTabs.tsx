import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { Picture } from '../Picture/Picture';
import { Text } from '../Text/Text';
import { useResponsive } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';
import { useThemedStyle } from '../theme/useThemedStyle';
import { chartGeometry, COUNTS } from './chartGeometry';
import type { LineChartProps } from './LineChart';
import { lineChartStyle } from './lineChartStyle';
import { Month } from './Month';
import { Plot } from './Plot';

/**
 * A few months of counts, whose values all stand in one row. The caller draws its tabs over it and hands in the chosen
 * months: the highlight stays in its place when they change.
 */
export function LineChartWithTabs({ dataProps, styleProps = {}, gridProps = {}, topContentChildren }: LineChartProps) {
  const styles = useThemedStyle(lineChartStyle);
  const { colors } = useTheme().theme;
  const responsive = useResponsive();
  const [highlighted, setHighlighted] = useState(dataProps.defaultMonthIndex);
  const { textColor = 'secondaryText', dotColor } = styleProps;
  const chartBgColor = styleProps.chartBgColor ?? colors.darkBlue;
  const geometry = chartGeometry(dataProps.data, styleProps, responsive, COUNTS);
  const columnWidth = Math.min(geometry.step, responsive.responsiveWidth(60));

  return (
    <Picture name="chartGradient" style={[styles.box, styleProps.customChartStyle, { backgroundColor: chartBgColor }]}>
      <View style={[styles.heading, styleProps.topContentStyle]}>{topContentChildren}</View>
      <View style={[styles.canvas, { width: geometry.width, height: geometry.height }]}>
        <Plot geometry={geometry} grid={gridProps} dotColor={dotColor} lineColor="none" />
        {geometry.points.map((point, index) => (
          <Fragment key={index}>
            <Text
              aria-hidden
              font="DMSansBold"
              variant="xs"
              align="center"
              color={point.warning ? 'error' : 'bodyBlack'}
              style={[styles.value, { left: point.x - columnWidth / 2, width: columnWidth }]}
            >
              {point.isUncounted ? '-' : point.score}
            </Text>
            <Month
              point={point}
              width={columnWidth}
              isLabelled
              isSelected={index === highlighted}
              textColor={textColor}
              onToggle={() => setHighlighted(current => (current === index ? undefined : index))}
            />
          </Fragment>
        ))}
      </View>
    </Picture>
  );
}
