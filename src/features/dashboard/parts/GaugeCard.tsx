import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Gradient } from '@/components/Gradient/Gradient';
import { GradientProgressCard } from '@/components/GradientProgressCard/GradientProgressCard';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { gaugeCardStyle } from './gaugeCardStyle';

const GLASS = ['#FFFFFF24', '#FFFFFF0A'];

/** The dashboard's score card: the whole scale shows, and a line alone marks the place on it. */
export function GaugeCard({ percentage, children }: { percentage: number; children: ReactNode }) {
  const styles = useThemedStyle(gaugeCardStyle);

  return (
    <View style={styles.card}>
      <Gradient colors={GLASS} />
      <GradientProgressCard
        percentage={percentage}
        dividerCount={4}
        maskBackgroundColor="transparent"
        bottomMaskBackgroundColor="transparent"
        cardContent={<View style={styles.content}>{children}</View>}
      />
    </View>
  );
}

/** Keeps the card's place until it is known which card belongs there. */
export function GaugeCardPlaceholder() {
  const styles = useThemedStyle(gaugeCardStyle);

  return (
    <View style={styles.card}>
      <Gradient colors={GLASS} />
    </View>
  );
}
