/*
 * Draws two amounts per month as a plot, with a row of month labels and boxes for the selected
 * month's amounts. The geometry is worked out once per render in DualLineChart and shared by all
 * layers, which keeps them aligned. The selected index is the only state: touches on the surface
 * set it through monthAt, and presses on a label set it directly. Data and months run parallel, so
 * one index serves both.
 */
import { useState, useRef } from 'react';
import { View, type GestureResponderEvent } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { formatNumberWithThousandSeparator } from '@/services/format';

import type { TrendPoint } from '../../products';
import { dualLineChartStyle } from './dualLineChartStyle';
import {
  monthAt,
  placeMonths,
  tooltipBox,
  trendLayout,
  type MonthPlace,
  type Spot,
  type TrendLayout,
} from './trendGeometry';
import { TrendPlot } from './TrendPlot';

interface DualLineChartProps {
  /** Oldest first; at least two months. */
  data: TrendPoint[];
  /**
   * Read on the first render only; a later change of it does not move the selection.
   */
  defaultMonthIndex: number;
  /** What a screen reader calls the two amounts. */
  names: AmountNames;
}

type AmountNames = Record<'limit' | 'debt', string>;

/**
 * The trim drops the blank that an empty currency would leave behind.
 */
const amountText = (amount: number, currency: string) =>
  `${formatNumberWithThousandSeparator(amount)} ${currency}`.trim();

const spotOf = ({ nativeEvent }: GestureResponderEvent) => ({
  x: nativeEvent.locationX || 0,
  y: nativeEvent.locationY || 0,
});

/** A product's limit and debt, month by month. One month is always selected, and shows its amounts. */
export function DualLineChart({ data, defaultMonthIndex, names }: DualLineChartProps) {
  const styles = useThemedStyle(dualLineChartStyle);
  const layout = trendLayout(useResponsive());
  const months = placeMonths(data, layout);
  const [selected, setSelected] = useState(defaultMonthIndex);
  // A ref, because where the touch began matters only to the next move and needs no new render.
  const touchStart = useRef<Spot>(undefined);
  // Either can be undefined when the selected index lies outside the data, for instance after a
  // shorter trend has come in. The boxes are then left out.
  const [point, place] = [data[selected], months[selected]];

  // Where monthAt finds no month for the spot, the selection stays, so a touch cannot leave the
  // chart without one.
  const selectAt = (spot: Spot) => setSelected(current => monthAt(spot, months, layout) ?? current);

  function begin(event: GestureResponderEvent) {
    touchStart.current = spotOf(event);
    selectAt(touchStart.current);
  }

  /** A finger that moves up or down is scrolling the page. */
  function follow(event: GestureResponderEvent) {
    const spot = spotOf(event);
    const start = touchStart.current ?? spot;
    // Measured from where the touch began, not from the last move. With 12 across and 5 down the
    // month follows the finger; with 4 across and 20 down it stays. Equal distances count as
    // sideways.
    if (Math.abs(spot.x - start.x) >= Math.abs(spot.y - start.y)) selectAt(spot);
  }

  return (
    <View
      testID="trendChart"
      style={styles.surface}
      onStartShouldSetResponder={() => true}
      onResponderGrant={begin}
      onResponderMove={follow}
    >
      <View style={styles.layer} aria-hidden>
        <TrendPlot data={data} months={months} selected={selected} layout={layout} />
      </View>
      <MonthLabels
        data={data}
        months={months}
        selected={selected}
        layout={layout}
        names={names}
        onSelect={setSelected}
      />
      {point && place && <Tooltips point={point} place={place} layout={layout} />}
    </View>
  );
}

interface MonthLabelsProps {
  data: TrendPoint[];
  months: MonthPlace[];
  selected: number;
  layout: TrendLayout;
  names: AmountNames;
  onSelect: (index: number) => void;
}

/** A month as it is read out: with its amounts, since the boxes that show them cannot say which is which. */
function monthText({ month, year, currency, ...amounts }: TrendPoint, names: AmountNames) {
  // A missing amount becomes an empty list, which flat() removes, so a month without a limit is
  // read as its date and its debt with no stray comma. An amount of 0 is still read out.
  const parts = (['limit', 'debt'] as const).map(kind => {
    const amount = amounts[kind];
    return amount === undefined ? [] : `${names[kind]} ${amountText(amount, currency)}`;
  });
  return [`${month} ${year}`, ...parts.flat()].join(', ');
}

/** Touches go to the chart; these are pressed by keyboards and screen readers. */
function MonthLabels({ data, months, selected, layout: { label, plotWidth }, names, onSelect }: MonthLabelsProps) {
  const styles = useThemedStyle(dualLineChartStyle);
  // In a long trend only so many labels are written as have room, counted from the selected one.
  const stride = Math.ceil((0.85 * label.width * (data.length - 1)) / plotWidth);

  // With 13 months, labels 40 wide and a plot of 300, the stride is 1.36 rounded up to 2, so every
  // second month is written, the selected one among them. The others keep their Pressable and
  // spoken text. A single month would make the stride 0, and a remainder by 0 is NaN, so no label
  // would be written.
  return (
    <View role="radiogroup" style={styles.layer}>
      {data.map((point, index) => {
        const isSelected = index === selected;
        const color = isSelected ? 'secondaryText' : 'primaryText';
        // Half the width is taken off to centre the label on its month's x, the same x that the
        // tooltips use.
        const left = (months[index]?.x ?? 0) - label.width / 2;
        return (
          <Pressable
            key={index}
            role="radio"
            aria-checked={isSelected}
            aria-label={monthText(point, names)}
            onPress={() => onSelect(index)}
            style={[styles.label, label, { left }, isSelected && styles.selectedLabel]}
          >
            {(index - selected) % stride === 0 &&
              [point.month, point.year].map((text, line) => (
                <Text key={line} variant="xxs" color={color} numberOfLines={1} maxFontSizeMultiplier={1}>
                  {text}
                </Text>
              ))}
          </Pressable>
        );
      })}
    </View>
  );
}

function Tooltips({ point, place, layout }: { point: TrendPoint; place: MonthPlace; layout: TrendLayout }) {
  const styles = useThemedStyle(dualLineChartStyle);
  const { colors } = useTheme().theme;
  const { limit, debt, currency } = point;
  // A debt of 1200 on a limit of 1000 gives 200, and the limit's box is marked as the lower one.
  // When the two are equal, or one is missing, the result is 0 and neither box is lower.
  const excess = limit === undefined || debt === undefined ? 0 : debt - limit;

  // For a full month the debt's box is dropped and the limit's alone stays, in the error colour.
  const tooltips = [
    { amount: limit, y: place.limitY, isLower: excess > 0, fill: place.isFull ? colors.error : colors.malachite },
    { amount: place.isFull ? undefined : debt, y: place.debtY, isLower: excess < 0, fill: colors.orange },
  ];

  return (
    <View aria-hidden style={styles.layer}>
      {tooltips.map(({ amount, y, isLower, fill }, index) => {
        // Tests for undefined and not for falsiness, so an amount of 0 keeps its box.
        if (amount === undefined || y === undefined) return null;
        const text = amountText(amount, currency);
        // The box is worked out from the text itself, so the text given here has to be the one
        // drawn inside it.
        const box = tooltipBox(text, { x: place.x, y }, isLower, layout);
        return (
          <View key={index} style={[styles.tooltip, box, { backgroundColor: fill }]}>
            <Text font="DMSansSemiBold" variant="xs" color="secondaryText" numberOfLines={1} maxFontSizeMultiplier={1}>
              {text}
            </Text>
          </View>
        );
      })}
    </View>
  );
}
