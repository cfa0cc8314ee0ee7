// No screen uses this today.
import { needsWholeRow } from '@/features/cheques/needsWholeRow';

import { Card, Columns } from '../parts/Card';
import { Figure } from '../parts/Figure';
import { CardTitle } from '../parts/Heading';

/** The number and the sum of one month's cheques. */
export function MonthlyCheckCard({
  month,
  checkCount,
  totalAmount,
}: Record<'month' | 'checkCount' | 'totalAmount', string>) {
  return (
    <Card>
      <CardTitle variant="lg">{month}</CardTitle>
      <Columns isStacked={needsWholeRow(totalAmount)}>
        <Figure label="Toplam Çek Adedi" value={checkCount} />
        <Figure label="Toplam Çek Tutarı" value={totalAmount} />
      </Columns>
    </Card>
  );
}
