import type { SummaryPeriod } from '../summaryPeriods';
import { Card, Divided } from './Card';
import { FigureRow } from './Figure';

/** How much of a period's cheques was paid, by number and by amount. */
export function PercentageCard({ rows }: { rows: SummaryPeriod['percentages'] }) {
  return (
    <Card>
      <Divided>
        {rows.map(row => (
          <FigureRow key={row.label} {...row} />
        ))}
      </Divided>
    </Card>
  );
}
