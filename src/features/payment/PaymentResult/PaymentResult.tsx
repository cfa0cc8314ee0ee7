import { View } from 'react-native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { Button } from '@/components/Button/Button';
import { Gap } from '@/components/Gap/Gap';
import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';

import type { PaymentResultParams } from '../paymentRoutes';
import { PaymentResultIDs as IDs } from './PaymentResultIDs';
import { paymentResultStyle } from './paymentResultStyle';
import { usePaymentResult } from './usePaymentResult';

export function PaymentResult({ route }: ScreenProps<'PaymentResult'>) {
  return route.params?.mainButton ? <Outcome result={route.params} /> : null;
}

function Outcome({ result }: { result: PaymentResultParams }) {
  const { testId, message, warningMessage, mainButton, secondaryButton } = result;
  const styles = useThemedStyle(paymentResultStyle);
  const { isSuccess, description, pressMainButton } = usePaymentResult(result);

  return (
    <View style={styles.screen}>
      <View style={styles.outcome}>
        <IconDisc color={isSuccess ? 'malachite' : 'error'}>
          <Icon
            name={isSuccess ? 'check' : 'circleExclamation'}
            size={32}
            tintColor="secondaryText"
            {...IDs.icon(testId)}
          />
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
