import { View } from 'react-native';

import { partIds } from '../elementIds/partIds';
import type { SelectOption } from '../Form/SelectOption';
import { Icon, type IconName } from '../Icon/Icon';
import { RadioButton } from '../RadioButton/RadioButton';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity, type TouchableOpacityProps } from '../TouchableOpacity/TouchableOpacity';
import { listItemStyle } from './listItemStyle';

interface ListItemProps extends TouchableOpacityProps {
  item: SelectOption;
  index?: number;
  /** Stands before the text. */
  icon?: IconName;
  selected?: boolean;
  onSelect?: () => void;
  rightElementType?: 'radio' | 'arrow' | 'none';
}

export function ListItem({
  item,
  index,
  icon,
  selected = false,
  onSelect,
  rightElementType = 'radio',
  ...touchableProps
}: ListItemProps) {
  const styles = useThemedStyle(listItemStyle);
  const isRadio = rightElementType === 'radio';

  return (
    <TouchableOpacity
      activeOpacity={1}
      accessibilityRole={isRadio ? 'radio' : 'button'}
      aria-checked={isRadio ? selected : undefined}
      onPress={() => onSelect?.()}
      style={[styles.row, index === 0 && styles.firstRow]}
      {...touchableProps}
    >
      {icon && <Icon name={icon} size={24} />}
      <View style={styles.texts}>
        <Text font="DMSansMedium" variant="md" {...partIds(touchableProps, 'value')}>
          {item.value}
        </Text>
        {Boolean(item.subTitle) && (
          <Text variant="xs" color="body450" {...partIds(touchableProps, 'subTitle')}>
            {item.subTitle}
          </Text>
        )}
      </View>
      {isRadio && <RadioButton selected={selected} />}
      {rightElementType === 'arrow' && <Icon name="right" size={24} />}
    </TouchableOpacity>
  );
}
