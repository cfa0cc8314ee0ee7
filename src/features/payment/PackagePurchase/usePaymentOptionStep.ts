/*
 * Takes a package purchase from the chosen way to pay to a complete order. Continuing runs a
 * chain: the login for a guest, then the date check, the selection and the invoice address. A link
 * that yields nothing ends the chain without onNext being called. The order travels along it
 * without an address until the lookup or the sheet supplies one.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { useLookup } from '@/components/screenHooks/useLookup';
import { showToast } from '@/components/Toast/showToast';
import { invoiceService, readInvoiceAddress } from '@/features/invoice/invoiceService';
import type { InvoiceAddress } from '@/features/invoice/invoiceTypes';
import type { SaleablePackage } from '@/features/packages/packageTypes';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { isRefusal } from '@/services/api/envelope';
import { clearError } from '@/store/errorSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { PackageOrder } from '../paymentRoutes';
import type { PaymentOption } from '../paymentTypes';
import { usePaymentChoice } from '../usePaymentChoice';
import { useFirstReportDate } from './useFirstReportDate';

export interface PaymentOptionStepOptions {
  offer: SaleablePackage;
  /** For a member who has come back from the summary. */
  chosenBefore?: PaymentOption;
  onNext: (order: PackageOrder) => void;
}

/**
 * What the sheet keeps as its subject while the member types, so that the order can be completed
 * afterwards.
 */
type OrderWithoutAddress = Omit<PackageOrder, 'invoiceAddress' | 'isAddressNew'>;

/** Goes on with the address on record, or with one that the member enters in the sheet. */
function useInvoiceAddress(onNext: PaymentOptionStepOptions['onNext']) {
  const dispatch = useAppDispatch();
  const sheet = useSheet<OrderWithoutAddress>();
  const lookup = useLookup(invoiceService.endpoints.getInvoicePreferences);

  // A refused lookup is one way to get here, so the stored error is cleared before the sheet
  // opens.
  function ask(order: OrderWithoutAddress) {
    dispatch(clearError());
    sheet.open(order);
  }

  const goOn = (order: OrderWithoutAddress) =>
    lookup.send(undefined, {
      // One empty value among the address fields is enough to open the sheet. The test relies on
      // readInvoiceAddress listing its fields even when they are blank, as every() is true for an
      // object without any.
      onSuccess(reply) {
        const invoiceAddress = readInvoiceAddress(reply);
        const isWhole = Object.values(invoiceAddress).every(Boolean);
        return isWhole ? onNext({ ...order, invoiceAddress, isAddressNew: false }) : ask(order);
      },
      // A refusal says that there is none. Without an answer there may be one, which the sale would overwrite.
      onFailure: ({ reply, message }) => (isRefusal(reply) ? ask(order) : showToast({ type: 'error', text1: message })),
    });

  // Does nothing without a subject. The flag tells the next step that this address was entered
  // just now.
  const onComplete = (invoiceAddress: InvoiceAddress) =>
    sheet.subject && onNext({ ...sheet.subject, invoiceAddress, isAddressNew: true });

  return { goOn, addressSheet: { sheet, onComplete } };
}

export function usePaymentOptionStep({ offer, chosenBefore, onNext }: PaymentOptionStepOptions) {
  const isMember = useAppSelector(state => state.auth.isAuthenticated);
  const customerType = useAppSelector(selectCustomerType);
  const { choice, cardForm, takeSelection } = usePaymentChoice({ kind: 'package', offer }, chosenBefore);
  const firstReportDate = useFirstReportDate();
  const { goOn, addressSheet } = useInvoiceAddress(onNext);

  async function handleContinuePaymentOptions() {
    if (!isMember) return navigate(ScreenNames.Login);
    // Checked for each offer because the order takes the text, but a problem with it counts only
    // where the offer demands a report date.
    const date = firstReportDate.check();
    const problem = (offer.ilkRaporUretimiZorunlu && date.problem) || null;
    // Sent before the selection is taken, so a press that the date stops is recorded too, together
    // with its problem.
    EventHelpers.checkoutContinue(customerType, offer.paketAdi || 'Paket', problem);
    const selection = problem ? undefined : await takeSelection();
    return selection && goOn({ offer, firstReportDate: date.text, ...selection });
  }

  return { isMember, choice, cardForm, dateField: firstReportDate.field, addressSheet, handleContinuePaymentOptions };
}
