/*
 * Puts the section heading above the grid of financial control tiles. The props are those of
 * FinancialControlCard plus optional IDs for the heading.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { useResponsive } from '@/components/theme/useResponsive';
import { FinancialControlCard } from '@/features/reports/commercial/FinancialControlCard';

/**
 * titleIds is taken out for the heading, and the rest reaches the grid untouched, so a new prop of
 * FinancialControlCard works here without a change.
 */
export function ControlSection({
  titleIds,
  ...grid
}: ComponentProps<typeof FinancialControlCard> & { titleIds?: ElementIdProps }) {
  const { spacing } = useResponsive();

  return (
    <View style={{ gap: spacing(12), marginTop: spacing(8) }}>
      <SectionHeader title="Finansal Kontrol" titleIds={titleIds} />
      <FinancialControlCard {...grid} />
    </View>
  );
}
