/*
 * Sets the score on a scale card that runs up to `MAX_CHEQUE_INDEX`, with an explanation of the
 * index.
 */
import { ScaleCard } from '@/features/creditScore/parts/ScaleCard';
import { ScoreFigure } from '@/features/creditScore/parts/ScoreFigure';
import type { Numeric } from '@/features/reports/reportTypes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { MAX_CHEQUE_INDEX } from '../../checkReportData';
import { useElementIds } from '../useElementIds';

/**
 * Serves both as the translation key and as the name in the element's id.
 */
const EXPLANATION = 'financialreports.increasecheckindexinfo';

/** A drawer's index on the whole scale. */
export function ProgressModalCard({ point }: { point?: Numeric }) {
  const { t } = useAppTranslation();
  const ids = useElementIds();

  // An undefined or empty `point` is shown as 0. The printed "1.000" is a literal and does not
  // follow `MAX_CHEQUE_INDEX`, so the two must be changed together.
  return (
    <ScaleCard
      max={MAX_CHEQUE_INDEX}
      dividerCount={3}
      description={t(EXPLANATION)}
      ids={{ description: ids.text(EXPLANATION), min: ids.text('zero'), max: ids.text('thousand') }}
    >
      <ScoreFigure score={point || 0} max="1.000" {...ids.text('point')} />
    </ScaleCard>
  );
}
