/*
 * Shows a ring with an icon and, below it, the sentence passed in, in a centred column pushed down
 * from the top. The sentence serves twice, as the visible text and as the ending of the
 * identifiers.
 */
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { EmptyRing } from '@/components/Empty/EmptyRing';
import { EmptySentence } from '@/components/Empty/EmptySentence';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { withoutBlanks } from '@/services/format';

interface PackagesUnavailableProps {
  subTitle: string;
}

/** Stands in place of a catalogue that has nothing left to offer to this member. */
export function PackagesUnavailable({ subTitle }: PackagesUnavailableProps) {
  const styles = useThemedStyle(packagesUnavailableStyle);
  const screen = useScreenPart();
  // Identifiers are built from the sentence after `withoutBlanks`, so a change of wording changes
  // them too, and whatever looks the elements up by identifier must follow.
  const base = withoutBlanks(subTitle);
  const box = (name: string) => ElementIDs.container(screen, `${name}_${base}`);

  return (
    <View style={styles.column} {...box('packagesUnavailable')}>
      <EmptyRing iconName="boxTick" iconSize={32} iconIds={box('closedIcon')} {...box('iconContainer')} />
      <EmptySentence {...ElementIDs.text(screen, `subtitle_${base}`)}>{subTitle}</EmptySentence>
    </View>
  );
}

/**
 * The theme is unused, but it has to keep its place because the helpers are passed as the second
 * argument.
 */
const packagesUnavailableStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    column: { alignItems: 'center', gap: spacing(16), marginTop: spacing(128), paddingHorizontal: spacing(8) },
  });
