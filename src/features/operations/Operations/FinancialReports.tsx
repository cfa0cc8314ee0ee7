/*
 * Shows the report cards of a company or a person, or an error banner with a retry button in their
 * place. The choice hangs on one error message in the store, so clearing it brings the cards back.
 * Loading starts here and not in the cards, which is why a reload is possible while they are
 * hidden.
 */
import { View } from 'react-native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { Button } from '@/components/Button/Button';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { CommercialSolutionCards } from '../CommercialSolution/CommercialSolutionCards';
import { clearOperationReportErrorMessage } from '../operationSection';
import { useGetOperationsFinancialReports } from '../useGetOperationsFinancialReports';
import { FinancialReportsIndividual } from './FinancialReportsIndividual';
import { operationsStyle } from './operationsStyle';

/** Loads the latest reports for the whole tab, also while a failure hides its own cards. */
export function FinancialReports({ isCommercial }: { isCommercial: boolean }) {
  const styles = useThemedStyle(operationsStyle);
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();
  const { reload } = useGetOperationsFinancialReports();
  const message = useAppSelector(state => state.operation.reportErrorMessage);

  // All hooks have to stay above this return, or their number would change between renders when a
  // message appears.
  if (!message) return isCommercial ? <CommercialSolutionCards /> : <FinancialReportsIndividual />;

  // Clearing the message first shows the cards at once, before the reload has an answer.
  function retry() {
    dispatch(clearOperationReportErrorMessage());
    reload();
  }

  // AlertMessage gets the clearing action and the reload as two separate props, the same two steps
  // that `retry` takes itself.
  return (
    <View style={styles.cards}>
      <AlertMessage
        visible
        text={message}
        containerStyle={styles.banner}
        setDispatch={() => clearOperationReportErrorMessage()}
        onClose={reload}
      />
      <Button variant="outline" size="md" title={t('page.notloaded.retry')} onPress={retry} />
    </View>
  );
}
