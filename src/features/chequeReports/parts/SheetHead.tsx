/*
 * Draws the emblem of a sheet as an icon on a tinted disc, then a centred heading and, if given, a
 * paragraph. They are returned in a fragment without a wrapper, so the gaps between them come from
 * whichever container holds them, such as the `sheet` style.
 */
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/iconMap';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import type { ColorKey } from '@/components/theme/colors';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { cardStyle } from './cardStyle';
import { Heading } from './Heading';

/**
 * An empty `description` counts as none, so no blank line of text takes up a gap.
 */
interface SheetHeadProps {
  iconName: IconName;
  iconSize?: number;
  color: ColorKey;
  title: string;
  description?: string;
  /**
   * Each entry may be left out: spreading undefined adds no props, and the element is still drawn.
   */
  ids: Partial<Record<'icon' | 'title' | 'description', ElementIdProps>>;
}

/** The emblem and the words over a sheet's list. */
export function SheetHead({ iconName, iconSize = 32, color, title, description, ids }: SheetHeadProps) {
  const styles = useThemedStyle(cardStyle);

  return (
    <>
      <IconDisc color={color}>
        <Icon name={iconName} size={iconSize} tintColor="secondaryText" {...ids.icon} />
      </IconDisc>
      <Heading variant="xl" align="center" {...ids.title}>
        {title}
      </Heading>
      {description ? (
        <Text color="body500" align="center" style={styles.paragraph} {...ids.description}>
          {description}
        </Text>
      ) : null}
    </>
  );
}
