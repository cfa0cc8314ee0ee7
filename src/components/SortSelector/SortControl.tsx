/*
 * Draws the sort icon as a button and, while it is hovered or held, a tooltip beneath it. Layout
 * events report the widths of the icon box and of the tooltip into state, and `tooltipOffset`
 * turns them into the tooltip's left position. The tooltip can only be measured once it is drawn,
 * so its first frame uses a provisional offset and the measurement then moves it.
 */
import { useState } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Icon } from '../Icon/Icon';
import { Pressable } from '../Pressable/Pressable';
import { Text } from '../Text/Text';
import type { ColorProp } from '../theme/colors';
import { useResponsive } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { sortSelectorStyle } from './sortSelectorStyle';

export interface SortControlLook {
  iconSize?: number;
  iconColor?: ColorProp;
  selectedLabelStyle?: StyleProp<TextStyle>;
}

interface SortControlProps extends SortControlLook {
  /** Shown under the icon while it is hovered or held. */
  tooltip?: string;
  onPress: () => void;
}

/** Centred under the control where it fits; otherwise it ends just inside the control's right edge. */
function tooltipOffset(controlWidth: number, tooltipWidth: number, edge: number) {
  // Until both widths are known there is nothing to align, so the tooltip starts at `edge`.
  if (!controlWidth || !tooltipWidth) return edge;
  // The lower bound matters when the tooltip is wider than the control, where half the difference
  // is negative.
  const centred = Math.max((controlWidth - tooltipWidth) / 2 + edge, edge);
  // For a control of 20, a tooltip of 80 and an edge of 4, `centred` is 4 and the limit is -64.
  // The tooltip then runs from -64 to 16, ending 4 inside the right edge.
  return Math.min(centred, controlWidth - tooltipWidth - edge);
}

export function SortControl({
  iconSize = 20,
  iconColor = 'bodyBlack',
  selectedLabelStyle,
  tooltip,
  onPress,
}: SortControlProps) {
  const styles = useThemedStyle(sortSelectorStyle);
  const { spacing } = useResponsive();
  const { t } = useAppTranslation();
  // Shared by mouse and touch: hovering or a long press sets it, and leaving or letting go clears
  // it.
  const [isPointedAt, setPointedAt] = useState(false);
  const [controlWidth, setControlWidth] = useState(0);
  // Keeps its last value while the tooltip is hidden, so a later showing starts from that width.
  const [tooltipWidth, setTooltipWidth] = useState(0);

  return (
    <Pressable
      role="button"
      aria-label={t('common.sort')}
      delayLongPress={300}
      onPress={onPress}
      onHoverIn={() => setPointedAt(true)}
      onHoverOut={() => setPointedAt(false)}
      onLongPress={() => setPointedAt(true)}
      onPressOut={() => setPointedAt(false)}
      style={styles.touchArea}
    >
      <View onLayout={event => setControlWidth(event.nativeEvent.layout.width)}>
        <Icon name="settingsFilter" size={iconSize} tintColor={iconColor} />
        {isPointedAt && Boolean(tooltip) && (
          <View style={[styles.tooltipRoom, { left: tooltipOffset(controlWidth, tooltipWidth, spacing(4)) }]}>
            <View
              role="tooltip"
              style={styles.tooltip}
              onLayout={event => setTooltipWidth(event.nativeEvent.layout.width)}
            >
              <Text variant="xxs" numberOfLines={1} style={selectedLabelStyle}>
                {tooltip}
              </Text>
            </View>
          </View>
        )}
      </View>
    </Pressable>
  );
}
