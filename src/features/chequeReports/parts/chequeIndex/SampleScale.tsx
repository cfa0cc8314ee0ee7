/*
 * Draws the scale with a heading where a drawer's own card would have the score, and puts the
 * legend below it. No index is passed in, so it suits a page that explains the product before a
 * report exists.
 */
import { View } from 'react-native';

import { ScaleCard } from '@/features/creditScore/parts/ScaleCard';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { MAX_CHEQUE_INDEX } from '../../checkReportData';
import { Heading } from '../Heading';
import type { ProductPageIds } from '../productPageIds';
import { IndexLegend } from './IndexLegend';

/**
 * One key for two texts: `t` gives the heading and `c` the description.
 */
const TITLE = 'financialreports.learncheckindex.title';

/** The scale of the cheque index with its legend, for a product page. */
export function SampleScale({ ids }: { ids: ProductPageIds }) {
  const { t, c } = useAppTranslation();

  // The ids for the scale go on a wrapping view, while those for the legend are passed to
  // `IndexLegend` itself, which spreads them on its outer view.
  return (
    <View>
      <View {...ids.gradientCard}>
        <ScaleCard
          max={MAX_CHEQUE_INDEX}
          dividerCount={3}
          description={c(TITLE).desc}
          ids={{
            description: ids.gradientCardText('subtitle'),
            min: ids.gradientCardText('min'),
            max: ids.gradientCardText('max'),
          }}
        >
          <Heading color="secondaryText" {...ids.gradientCardText('title')}>
            {t(TITLE)}
          </Heading>
        </ScaleCard>
      </View>
      <IndexLegend rowIds={ids.legendItem} {...ids.legend} />
    </View>
  );
}
