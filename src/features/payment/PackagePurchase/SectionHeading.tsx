/*
 * Draws a section's title with its explanation underneath, each with its own element ids.
 */
import { View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { packagePurchaseStyle } from './packagePurchaseStyle';

interface SectionHeadingProps {
  title: string;
  titleIds: ElementIdProps;
  explanation: string;
  explanationIds: ElementIdProps;
}

export function SectionHeading({ title, titleIds, explanation, explanationIds }: SectionHeadingProps) {
  const styles = useThemedStyle(packagePurchaseStyle);

  // The ids are spread first, so the role, fonts and colour set here win over anything of the same
  // name in them. The title has the heading role, which screen readers announce.
  return (
    <View style={styles.heading}>
      <Text {...titleIds} role="heading" font="SpaceGroteskSemiBold" variant="lg">
        {title}
      </Text>
      <Text {...explanationIds} font="DMSansMedium" color="body500">
        {explanation}
      </Text>
    </View>
  );
}
