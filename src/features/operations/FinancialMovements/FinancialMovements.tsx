/*
 * Shows the member's purchases as a paged list below a header for the period, the filter and the
 * sorting, and adds a footer button when there are packages to lead to. One hook supplies both the
 * rows and the ref by which it scrolls the list, so the ref has to reach `PagedList`. The header
 * gets no more than the number of loaded rows, and reads the choices from the store itself. The
 * footer follows the stored report or package type, not the rows.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { DataEmptyMessage } from '@/components/DataEmptyMessage/DataEmptyMessage';
import { PagedList } from '@/components/PagedList/PagedList';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { listPageStyle } from '../parts/listPageStyle';
import { FinancialMovementsHeader } from './FinancialMovementsHeader';
import { FinancialMovementsIDs } from './FinancialMovementsIDs';
import { FinancialMovementsItem } from './FinancialMovementsItem';
import type { PurchaseRow } from './purchaseSource';
import { useFinancialMovements } from './useFinancialMovements';
import { usePackageGroupLink } from './usePackageGroupLink';

/**
 * Stands outside the component, so that the list meets the same function on each render.
 */
const renderRow = (purchase: PurchaseRow, index: number) => (
  <FinancialMovementsItem purchase={purchase} index={index} />
);

/** Everything that the member has bought, or has been given. */
export function FinancialMovements() {
  const styles = useThemedStyle(listPageStyle);
  const { t } = useAppTranslation();
  // While `purchases.value` is undefined the header gets no length, which it tells apart from a
  // length of 0.
  const { purchases, list } = useFinancialMovements();
  const link = usePackageGroupLink();

  return (
    <>
      <View style={styles.page}>
        <FinancialMovementsHeader dataLength={purchases.value?.length} />
        <PagedList
          {...FinancialMovementsIDs.list}
          ref={list}
          list={purchases}
          renderRow={renderRow}
          texts={{ failed: 'Beklenmedik bir hata oluştu.' }}
          empty={
            <DataEmptyMessage
              id={FinancialMovementsIDs.empty}
              text={t('settings.invoicesettings.financialtransactions.filter.nodatavalidation')}
            />
          }
        />
      </View>
      {link && (
        <PageFooter>
          <Button {...FinancialMovementsIDs.packagesButton} title={link.title} onPress={link.open} />
        </PageFooter>
      )}
    </>
  );
}
