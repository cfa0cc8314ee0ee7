/*
 * Draws a page's title and explanation above its content. RequestList feeds it from the content
 * item that it looked up, so both texts may be undefined.
 */
import { View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Explanation } from '@/components/Explanation/Explanation';
import { TITLE_SIZE } from '@/components/Header/headerStyle';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { sharingPageStyle } from './sharingPageStyle';

interface PageHeadingProps {
  title?: string;
  description?: string;
  ids: Record<'title' | 'subtitle', ElementIdProps>;
}

/** For the pages whose frame draws no header. */
export function PageHeading({ title, description, ids }: PageHeadingProps) {
  const styles = useThemedStyle(sharingPageStyle);
  // Starts from the header's own constant, so that a change of the header's title size reaches
  // these pages too.
  const fontSize = useResponsive().fontScale(TITLE_SIZE);

  return (
    <View style={styles.heading}>
      <Text role="heading" font="SpaceGroteskSemiBold" color="accentText" style={{ fontSize }} {...ids.title}>
        {title}
      </Text>
      <Explanation {...ids.subtitle}>{description}</Explanation>
    </View>
  );
}
