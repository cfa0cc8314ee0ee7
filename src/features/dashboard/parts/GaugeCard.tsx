import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Gradient } from '@/components/Gradient/Gradient';
import { GradientProgressCard } from '@/components/GradientProgressCard/GradientProgressCard';
import { Picture } from '@/components/Picture/Picture';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { gaugeCardStyle } from './gaugeCardStyle';

/** Darker towards the foot, so that the blue of the scale shows too. */
const GROUND = ['#434EDA', '#151A72'];

/** The dashboard's score card: the whole scale shows, and the marker alone tells the place on it. */
export function GaugeCard({ percentage, children }: { percentage: number; children: ReactNode }) {
  const styles = useThemedStyle(gaugeCardStyle);

  return (
    <GaugeCardGround>
      <GradientProgressCard
        percentage={percentage}
        dividerCount={4}
        maskBackgroundColor="transparent"
        bottomMaskBackgroundColor="transparent"
        cardContent={<View style={styles.content}>{children}</View>}
      />
    </GaugeCardGround>
  );
}

/** Empty, it keeps the card's place until it is known which card belongs there. */
export function GaugeCardGround({ children }: { children?: ReactNode }) {
  const styles = useThemedStyle(gaugeCardStyle);

  return (
    <View style={styles.card}>
      <Gradient colors={GROUND} />
      <Picture name="cardArcs" style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}
