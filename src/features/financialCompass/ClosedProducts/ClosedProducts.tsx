/*
 * Lists the closed products of one kind, behind three screens that differ only in the kind they
 * pass. The kind picks the read out of `useFinancialCompass` and also tells `ProductCard` what it
 * is drawing. The open products come in the same answer and are filtered out here.
 */
import { List } from '@/components/List/List';
import { ReadState } from '@/components/ReadState/ReadState';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { CompassSubject } from '../financialCompassRoutes';
import { CompassPlaceholder } from '../parts/CompassPlaceholder';
import { compassStyle } from '../parts/compassStyle';
import { EmptyState } from '../parts/EmptyState';
import { ProductCard } from '../parts/ProductCard/ProductCard';
import type { ProductKind } from '../products';
import { useFinancialCompass } from '../useFinancialCompass';

export const ClosedCreditCard = ({ route }: ScreenProps<'ClosedCreditCard'>) => (
  <ClosedProducts kind="card" {...route.params} />
);
export const ClosedCredits = ({ route }: ScreenProps<'ClosedCredits'>) => (
  <ClosedProducts kind="loan" {...route.params} />
);
/**
 * The route is called `ClosedOverdraftAccountDetail`, unlike the component.
 */
export const ClosedOverdraftAccount = ({ route }: ScreenProps<'ClosedOverdraftAccountDetail'>) => (
  <ClosedProducts kind="overdraft" {...route.params} />
);

function ClosedProducts({ kind, referenceNo, isThirdPerson = false }: CompassSubject & { kind: ProductKind }) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();
  // Rows are drawn from `read.value` whatever the read's state, so `read.kind` matters only when
  // there are none. Then "none" is said for a ready read alone; a loading or failed one goes to
  // `ReadState`.
  const read = useFinancialCompass(referenceNo)[kind];

  // Keys and `elementKey` are places in the filtered list, so the first closed product is 0 even
  // if open ones precede it.
  return (
    <List
      data={read.value?.products?.filter(product => product.isClosed)}
      keyExtractor={(_, index) => String(index)}
      initialNumToRender={5}
      maxToRenderPerBatch={10}
      windowSize={5}
      contentContainerStyle={styles.page}
      renderItem={({ item, index }) => (
        <ProductCard kind={kind} product={item} elementKey={index} isThirdPerson={isThirdPerson} />
      )}
      ListEmptyComponent={
        read.kind === 'ready' ? (
          <EmptyState text={t('read.none')} />
        ) : (
          <ReadState read={read} placeholder={<CompassPlaceholder cards={2} />} />
        )
      }
    />
  );
}
