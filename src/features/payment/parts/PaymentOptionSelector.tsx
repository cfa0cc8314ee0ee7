import { useRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CardPaymentForm } from '../CardPaymentForm/CardPaymentForm';
import type { CardPaymentFormHandle } from '../CardPaymentForm/useCardPaymentForm';
import { canPay, hasPackageOption, priceOf } from '../offeredOptions';
import { PaymentOptionCode } from '../paymentCodes';
import type { CardRecord, PaymentOption, UsablePackage } from '../paymentTypes';
import type { PaymentChoice } from '../usePaymentChoice';
import { ChangePackageModal } from './ChangePackageModal';
import { PaymentOptionCard } from './PaymentOptionCard';

interface PaymentOptionSelectorProps {
  choice: PaymentChoice;
  paymentFormRef: Ref<CardPaymentFormHandle>;
  onCreditCardFormSubmit: (card: CardRecord) => void;
  /** The member has opened the card form, whose option begins that far down the list. */
  onCardFormOpen: (offset: number) => void;
}

const usesOf = (paying?: UsablePackage) =>
  paying && `${paying.productName ?? ''} \nKalan Kullanım: ${paying.remainingUsageCount ?? ''} Adet`;

/** One card for each way in which the member can pay for a report. */
export function PaymentOptionSelector({ choice, paymentFormRef, ...events }: PaymentOptionSelectorProps) {
  const { options, packages, selectedOption, selectedPackage } = choice;
  const { t } = useAppTranslation();
  const styles = useThemedStyle(paymentOptionSelectorStyle);
  const packageSheet = useSheet();
  const isOpeningCardForm = useRef(false);

  function select(option: PaymentOption) {
    if (option === selectedOption) return;
    isOpeningCardForm.current = option.paymentOption === PaymentOptionCode.CREDIT_CARD;
    choice.selectOption(option);
  }

  function reportOpenedForm({ nativeEvent }: LayoutChangeEvent) {
    if (isOpeningCardForm.current) events.onCardFormOpen(nativeEvent.layout.y);
    isOpeningCardForm.current = false;
  }

  function drawOption(option: PaymentOption): ReactNode {
    const key = option.paymentOption;
    const card = {
      title: option.paymentOptionDesc,
      price: hasPackageOption(options) ? priceOf(option) : undefined,
      selected: option === selectedOption,
      disabled: !canPay(option, packages),
      onPress: () => select(option),
    };

    switch (option.paymentOption) {
      case PaymentOptionCode.PACKAGE:
        return (
          <PaymentOptionCard
            key={key}
            {...card}
            subTitle={usesOf(selectedPackage ?? packages[0])}
            price="1 Adet"
            alignsTop
          >
            {packages.length > 1 && (
              <Button
                title="Paket Değiştir"
                variant="outline"
                size="md"
                onPress={() => packageSheet.open()}
                customStyle={styles.changePackage}
              />
            )}
          </PaymentOptionCard>
        );
      case PaymentOptionCode.BALANCE:
        return (
          <PaymentOptionCard
            key={key}
            {...card}
            title={t('common.payfromyourbalance')}
            subTitle={`${t('packages.balance')} ${choice.balanceFormatted}`}
          />
        );
      default:
        return (
          <PaymentOptionCard key={key} {...card} onLayout={reportOpenedForm}>
            <CardPaymentForm
              ref={paymentFormRef}
              option={option}
              threeDsecureShow={choice.threeDsecureShow}
              onSubmit={events.onCreditCardFormSubmit}
            />
          </PaymentOptionCard>
        );
    }
  }

  return (
    <View role="radiogroup" style={styles.list}>
      {options.map(drawOption)}
      <ChangePackageModal
        sheet={packageSheet}
        packages={packages}
        selectedPackage={selectedPackage}
        setSelectedPackage={choice.selectPackage}
      />
    </View>
  );
}

const paymentOptionSelectorStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    list: { gap: spacing(12) },
    changePackage: { marginHorizontal: spacing(16), marginBottom: spacing(16) },
  });
