import { View } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { ElementIdProps } from '../elementIds/elementIds';
import { Icon, type IconName } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';
import { filterRowStyle } from './filterRowStyle';

interface Control {
  ids?: ElementIdProps;
  onPress?: () => void;
}

interface FilterRowProps {
  /** The wide box. Without `onPress` it only tells something, such as the number of results. */
  period: Control & { text: string; textIds?: ElementIdProps; iconName?: IconName; hasChevron?: boolean };
  /** `isMarked` while a detailed filter is in force. */
  filter?: Control & { isMarked?: boolean };
  sort?: Control;
  /** The page's own colour, from which the boxes stand out. */
  ground?: 'background' | 'secondaryBackground';
}

/** The controls above a list: its period, the way to its detailed filter, and its order. */
export function FilterRow({ period, filter, sort, ground = 'background' }: FilterRowProps) {
  const styles = useThemedStyle(filterRowStyle);
  const { t } = useAppTranslation();
  const { text, textIds, iconName, onPress, hasChevron = Boolean(onPress) } = period;

  const square = (control: Control, icon: IconName, label: string, isMarked = false) => (
    <TouchableOpacity
      {...control.ids}
      aria-label={label}
      onPress={() => control.onPress?.()}
      style={[styles.box, styles[ground], styles.square]}
    >
      <Icon name={icon} size={24} />
      {isMarked && <View testID="filter_mark" style={styles.mark} />}
    </TouchableOpacity>
  );

  return (
    <View style={styles.row}>
      <TouchableOpacity
        {...period.ids}
        disabled={!onPress}
        onPress={() => onPress?.()}
        style={[styles.box, styles[ground], styles.period]}
      >
        {iconName && <Icon name={iconName} size={20} />}
        <Text {...textIds} font="DMSansMedium" numberOfLines={2} style={styles.text}>
          {text}
        </Text>
        {hasChevron && <Icon name="down" size={24} />}
      </TouchableOpacity>
      {filter && square(filter, 'filter', t(filter.isMarked ? 'list.filter.marked' : 'list.filter'), filter.isMarked)}
      {sort && square(sort, 'settingsFilter', t('common.sort'))}
    </View>
  );
}
