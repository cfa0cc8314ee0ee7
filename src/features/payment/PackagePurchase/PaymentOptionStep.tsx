/*
 * Lays out the choices of a package purchase, while usePaymentOptionStep holds the state and the
 * logic behind them. The hook's choice feeds both the selector and the price in the footer, and
 * the footer button starts the same handler for guests and members. The address sheet is part of
 * the page throughout, but the hook opens it when it lacks a whole invoice address.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import { InvoiceAddressModal } from '@/features/invoice/InvoiceAddressModal/InvoiceAddressModal';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { priceOf } from '../offeredOptions';
import { FooterButtonForPayment } from '../parts/FooterButtonForPayment';
import { PaymentOptionSelector } from '../parts/PaymentOptionSelector';
import { StepBody } from '../parts/StepBody';
import { PackagePurchaseIDs as IDs } from './PackagePurchaseIDs';
import { PurchasePackageCard } from './PurchasePackageCard';
import { ReportDateInput } from './ReportDateInput';
import { SectionHeading } from './SectionHeading';
import { usePaymentOptionStep, type PaymentOptionStepOptions } from './usePaymentOptionStep';

/** The package, the day of its first report where it needs one, and how it is paid. A guest is led to the login. */
export function PaymentOptionStep(props: PaymentOptionStepOptions) {
  const { t } = useAppTranslation();
  const { isMember, choice, cardForm, dateField, addressSheet, handleContinuePaymentOptions } =
    usePaymentOptionStep(props);
  // Shared by the body and the selector, so that both work with the same scroll view.
  const scrollRef = useRef<ScrollView>(null);
  // An option without an amount gives no price, so the member's footer gets an undefined total.
  const price = choice.selectedOption?.amount ? priceOf(choice.selectedOption) : undefined;

  // For a guest the payment section and the sum are left out, while the date field depends on the
  // offer alone.
  return (
    <StepBody
      scrollRef={scrollRef}
      footer={
        <FooterButtonForPayment
          {...IDs.continueButton}
          title={isMember ? t('common.buy.button') : t('common.login.button')}
          sum={isMember ? { total: price } : undefined}
          onPress={handleContinuePaymentOptions}
        />
      }
    >
      <PurchasePackageCard packageDetail={props.offer} />
      {props.offer.ilkRaporUretimiZorunlu && <ReportDateInput {...dateField} />}
      {isMember && (
        <>
          <SectionHeading
            title={t('common.paymentmethod')}
            titleIds={IDs.paymentMethodTitleText}
            explanation={t('packages.paymentoption.explanation')}
            explanationIds={IDs.paymentMethodSubtitleText}
          />
          <PaymentOptionSelector choice={choice} cardForm={cardForm} scrollRef={scrollRef} />
        </>
      )}
      <InvoiceAddressModal {...addressSheet} />
    </StepBody>
  );
}
