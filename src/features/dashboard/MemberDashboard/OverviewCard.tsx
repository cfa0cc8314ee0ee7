/*
 * Turns the state of a dashboard read into an overview card, one component for a person's credit
 * note and one for a company's limits. The person's card goes by the read's current state, so a
 * reload puts the bare ground in place of the score. The company's card goes by the last value
 * held, so its figures stay while a new read is under way.
 */
import { Picture } from '@/components/Picture/Picture';
import { ReadState } from '@/components/ReadState/ReadState';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { DebtLimitRatioCard } from '../parts/DebtLimitRatioCard/DebtLimitRatioCard';
import { debtLimitRatioCardStyle } from '../parts/DebtLimitRatioCard/debtLimitRatioCardStyle';
import { GaugeCardGround } from '../parts/GaugeCard';
import { gaugeCardStyle } from '../parts/gaugeCardStyle';
import { TurkeyAverageCard } from '../parts/TurkeyAverageCard';
import type { DashboardController } from '../useDashboard';
import { CreditScoreCard } from './CreditScoreCard';

interface PersonCardProps {
  read: DashboardController['creditNote'];
  onDetailedView: () => void;
}

/** The member's score; the country's average where the server has none for them, or will not tell. */
export function PersonOverviewCard({ read, onDetailedView }: PersonCardProps) {
  const styles = useThemedStyle(gaugeCardStyle);

  if (read.kind === 'idle' || read.kind === 'loading') return <GaugeCardGround />;
  if (read.kind === 'failed') {
    return (
      <GaugeCardGround>
        <ReadState read={read} compact onColour style={styles.card} />
      </GaugeCardGround>
    );
  }
  // An empty value is an answer and not an error, so it leads to the average instead of the failed
  // state above.
  return read.value ? <CreditScoreCard note={read.value} onDetailedView={onDetailedView} /> : <TurkeyAverageCard />;
}

/** The figures carry their date, and so may outlast a failed reload. */
export function CompanyOverviewCard({ read }: { read: DashboardController['limits'] }) {
  const styles = useThemedStyle(debtLimitRatioCardStyle);
  const limits = read.lastValue;

  // Without the test for earlier limits, a failed reload would wipe figures that can still be
  // shown with their own date.
  if (!limits && read.kind === 'failed') {
    return (
      <Picture name="bgBlueVignette" style={styles.card}>
        <ReadState read={read} compact onColour />
      </Picture>
    );
  }
  // Loading shows only while there are no figures at all. An idle read without a value passes
  // false and leaves the figures undefined.
  return (
    <DebtLimitRatioCard
      isLoading={!limits && read.kind === 'loading'}
      totalDebt={limits?.debt}
      totalLimit={limits?.limit}
      ratio={limits?.ratio}
      lastUpdated={limits?.updatedOn}
      progress={limits?.percentUsed}
    />
  );
}
