/*
 * Lays out the result of a purchase from ready-made content: a status disc, texts, one or two
 * buttons and an optional warning. It decides nothing about the sale itself; status, wording and
 * button actions all arrive as props, and testId goes into the ids of the disc and buttons.
 */
import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { Outcome } from '@/components/Outcome/Outcome';
import { OutcomeDisc } from '@/components/Outcome/OutcomeDisc';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { EventHelpers } from '@/services/analytics/EventHelpers';

import type { PurchaseOutcomeContent } from '../paymentRoutes';
import { OperationResultIDs as IDs } from './OperationResultIDs';
import { purchaseOutcomeStyle } from './purchaseOutcomeStyle';

/** The page on which every purchase ends. */
export function PurchaseOutcome(props: PurchaseOutcomeContent) {
  const { testId, status, message, description, warningMessage, mainButton, secondaryButton } = props;
  const styles = useThemedStyle(purchaseOutcomeStyle);

  function pressMainButton() {
    // Runs before the button's own action, which may leave this page. The action's result is
    // returned, so a promise from it still reaches Outcome. The secondary button is passed on
    // without this step.
    EventHelpers.purchaseReview();
    return mainButton.onPress();
  }

  return (
    <Outcome
      mark={<OutcomeDisc status={status} ids={{ icon: IDs.icon(testId) }} />}
      title={message}
      description={description}
      mainButton={{ label: mainButton.label, onPress: pressMainButton }}
      secondaryButton={secondaryButton}
      ids={{
        title: IDs.message,
        description: IDs.description,
        mainButton: IDs.mainButton(testId),
        secondaryButton: IDs.secondaryButton(testId),
      }}
    >
      <AlertMessage
        visible={Boolean(warningMessage)}
        text={warningMessage}
        showCloseButton={false}
        containerStyle={styles.warning}
        iconContainerStyle={styles.warningDisc}
      />
    </Outcome>
  );
}
