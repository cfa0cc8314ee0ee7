import type { ViewProps } from 'react-native';

import type { ElementIdProps } from '../elementIds/elementIds';
import { Icon, type IconName } from '../Icon/Icon';
import { IconDisc } from '../IconDisc/IconDisc';
import { useTheme } from '../theme/useTheme';

interface EmptyRingProps extends ViewProps {
  iconName: IconName;
  iconSize?: number;
  iconIds?: ElementIdProps;
  hasFailed?: boolean;
}

/** The sign over an `EmptySentence`. */
export function EmptyRing({ iconName, iconSize = 32, iconIds, hasFailed, style, ...viewProps }: EmptyRingProps) {
  const { colors } = useTheme().theme;
  const ring = { borderWidth: 1, borderColor: hasFailed ? colors.error : colors.disabledText };

  return (
    <IconDisc color="transparent" style={[ring, style]} {...viewProps}>
      <Icon name={iconName} size={iconSize} tintColor={hasFailed ? 'error' : 'accentText'} {...iconIds} />
    </IconDisc>
  );
}
