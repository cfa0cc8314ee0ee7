import { View } from 'react-native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { Button } from '@/components/Button/Button';
import { Gap } from '@/components/Gap/Gap';
import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { EventHelpers } from '@/services/analytics/EventHelpers';

import type { ResultButton, ResultStatus } from '../paymentRoutes';
import { OperationResultIDs as IDs } from './OperationResultIDs';
import { purchaseOutcomeStyle } from './purchaseOutcomeStyle';

interface PurchaseOutcomeProps {
  /** The stem of the element identifiers. */
  testId: string;
  status: ResultStatus;
  message: string;
  description: string;
  warningMessage?: string;
  mainButton: ResultButton;
  secondaryButton?: ResultButton;
}

const LOOKS = {
  success: { color: 'malachite', icon: 'check' },
  error: { color: 'error', icon: 'circleExclamation' },
  unknown: { color: 'orange', icon: 'circleExclamation' },
} as const;

/** The page on which every purchase ends. */
export function PurchaseOutcome(props: PurchaseOutcomeProps) {
  const { testId, status, message, description, warningMessage, mainButton, secondaryButton } = props;
  const styles = useThemedStyle(purchaseOutcomeStyle);

  function pressMainButton() {
    EventHelpers.purchaseReview();
    return mainButton.onPress();
  }

  return (
    <View style={styles.screen}>
      <View style={styles.outcome}>
        <IconDisc color={LOOKS[status].color}>
          <Icon name={LOOKS[status].icon} size={32} tintColor="secondaryText" {...IDs.icon(testId)} />
        </IconDisc>
        <Gap size={8} />
        <Text role="heading" font="SpaceGroteskSemiBold" variant="xl" align="center" {...IDs.message}>
          {message}
        </Text>
        <Gap size={16} />
        <Text font="DMSansMedium" variant="md" align="center" style={styles.description} {...IDs.description}>
          {description}
        </Text>
      </View>
      <AlertMessage
        visible={Boolean(warningMessage)}
        text={warningMessage}
        showCloseButton={false}
        containerStyle={styles.warning}
        iconContainerStyle={styles.warningDisc}
      />
      <Button title={mainButton.label} onPress={pressMainButton} {...IDs.mainButton(testId)} />
      {secondaryButton && (
        <Button
          variant="text"
          title={secondaryButton.label}
          onPress={secondaryButton.onPress}
          underlined
          {...IDs.secondaryButton(testId)}
        />
      )}
    </View>
  );
}
