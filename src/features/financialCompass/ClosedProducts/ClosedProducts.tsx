import { View } from 'react-native';

import { ReadState } from '@/components/ReadState/ReadState';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { selectSubject } from '../compassSubject';
import { CompassPlaceholder } from '../parts/CompassPlaceholder';
import { compassStyle } from '../parts/compassStyle';
import { EmptyState } from '../parts/EmptyState';
import { ProductCard } from '../parts/ProductCard/ProductCard';
import type { ProductKind } from '../products';
import { useAskedCompassAnswers } from '../useCompassAnswers';

export const ClosedCreditCard = () => <ClosedProducts kind="card" />;
export const ClosedCredits = () => <ClosedProducts kind="loan" />;
export const ClosedOverdraftAccount = () => <ClosedProducts kind="overdraft" />;

function ClosedProducts({ kind }: { kind: ProductKind }) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();
  const { reads, isThirdPerson } = useAskedCompassAnswers(useAppSelector(selectSubject));
  const read = reads[kind];
  const closed = read.value?.products?.filter(product => product.isClosed) ?? [];

  return (
    <View style={styles.page}>
      <ReadState read={read} placeholder={<CompassPlaceholder cards={2} />} />
      {read.kind === 'ready' && closed.length === 0 && <EmptyState text={t('read.idle')} />}
      {closed.map((product, index) => (
        <ProductCard key={index} kind={kind} product={product} elementKey={index} isThirdPerson={isThirdPerson} />
      ))}
    </View>
  );
}
