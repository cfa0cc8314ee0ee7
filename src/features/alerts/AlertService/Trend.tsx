import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { alertServiceStyle } from './alertServiceStyle';

interface TrendProps {
  figure: string;
  /** Absent when the figure has not moved, or nobody knows from where: no arrow, and no news. */
  hasRisen?: boolean;
  isGood?: boolean;
  isCompact?: boolean;
}

/** Today's figure beside its threshold: the arrow tells where it went, the colour whether that is good news. */
export function Trend({ figure, hasRisen, isGood, isCompact }: TrendProps) {
  const styles = useThemedStyle(alertServiceStyle);
  const color = isGood === undefined ? 'secondaryText' : isGood ? 'successLight' : 'warning';

  return (
    <View style={styles.trend}>
      <Text
        font="SpaceGroteskSemiBold"
        variant={isCompact ? 'xs' : 'md'}
        color={color}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.shrink}
      >
        {figure}
      </Text>
      {hasRisen !== undefined && (
        <Icon name={hasRisen ? 'roundArrowUp' : 'roundArrowDown'} size={isCompact ? 14 : 18} tintColor={color} />
      )}
    </View>
  );
}
