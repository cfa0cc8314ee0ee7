import { useRef } from 'react';
import { View, type ScrollView } from 'react-native';

import { Button } from '@/components/Button/Button';
import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { prefersReducedMotion } from '@/platform/motion/motion';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { hasPackageOption, priceOf } from '../offeredOptions';
import { FooterButtonForPayment } from '../parts/FooterButtonForPayment';
import { PaymentOptionSelector } from '../parts/PaymentOptionSelector';
import { PurchaseStep } from '../parts/PurchaseStep';
import { readPurchaseParams } from '../purchaseParams';
import { CreditScorePaymentMethodIDs as IDs } from './CreditScorePaymentMethodIDs';
import { creditScorePaymentMethodStyle } from './creditScorePaymentMethodStyle';
import { useCreditScorePaymentMethod } from './useCreditScorePaymentMethod';

/** The first step of buying a credit score or a risk report: how it is paid. */
export function CreditScorePaymentMethod({ route }: ScreenProps<'CreditScorePaymentMethod'>) {
  const { t } = useAppTranslation();
  const params = readPurchaseParams(route.params);
  const { screenVariant, purchaseForOther } = params;
  const { choice, paymentFormRef, ...step } = useCreditScorePaymentMethod(params);
  const { isLoading, options } = choice;
  const scrollRef = useRef<ScrollView>(null);

  return (
    <PurchaseStep
      screenName={ScreenNames.CreditScorePaymentMethod}
      title={t(screenVariant === 'riskReport' ? 'common.buynewreport.title' : 'common.creditscoreinquiry.title')}
      step="payment"
      isThirdPartyPurchase={purchaseForOther?.isThirdPartyPurchase}
      explanation={t('common.selectpaymentmethod.explanation.1')}
      explanationIds={IDs.descriptionTitle(screenVariant)}
      scrollRef={scrollRef}
      footer={
        <FooterButtonForPayment
          {...IDs.button(screenVariant)}
          showAmount={options.length > 0 && !hasPackageOption(options)}
          payableAmount={priceOf(choice.selectedOption ?? options[0])}
          disabled={isLoading}
          onPress={step.handleContinueButton}
        />
      }
    >
      {isLoading ? (
        <Placeholder />
      ) : options.length === 0 ? (
        <NoOptions onRetry={choice.reload} />
      ) : (
        <PaymentOptionSelector
          choice={choice}
          paymentFormRef={paymentFormRef}
          onCreditCardFormSubmit={step.handleCreditCardFormSubmit}
          onCardFormOpen={y => scrollRef.current?.scrollTo({ y, animated: !prefersReducedMotion() })}
        />
      )}
    </PurchaseStep>
  );
}

function Placeholder() {
  const styles = useThemedStyle(creditScorePaymentMethodStyle);
  return [0, 1].map(row => <View key={row} style={styles.placeholder} />);
}

function NoOptions({ onRetry }: { onRetry: () => void }) {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(creditScorePaymentMethodStyle);

  return (
    <View role="alert" style={styles.noOptions}>
      <Icon name="wallet" size={32} tintColor="accentText" />
      <Text font="DMSansMedium" align="center">
        Ödeme yöntemleri şu anda gösterilemiyor.
      </Text>
      <Button title={t('packages.tryagain')} variant="outline" size="md" onPress={onRetry} />
    </View>
  );
}
