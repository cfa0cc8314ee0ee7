/*
 * Lists one limit card per entry under a shared heading for the institution view; each card's type
 * is its React key and must be unique.
 */
import { CashorNonCashLimitCard } from './CashorNonCashLimitCard';
import type { LimitDebtCard } from './financialCards';
import { LimitsEntry, type LimitsEntryHeading } from './LimitsEntry';
import { TabType } from './TabType';

/** A company's limits over all institutions. */
export function FinancialInfoCard({ cards, ...heading }: LimitsEntryHeading & { cards: LimitDebtCard[] }) {
  return (
    <LimitsEntry viewType={TabType.INSTITUTION} {...heading}>
      {cards.map(card => (
        <CashorNonCashLimitCard key={card.type} {...card} accessibilityLabel={card.accesibilityLabel} />
      ))}
    </LimitsEntry>
  );
}
