/*
 * Checks the purchase request field by field for each way of paying and each kind of subject.
 * Every case lays its own fields over one shared order, builds the request, with an approval where
 * the bank has given one, and compares it with the expected object.
 */
import { aCard } from '@test/purchase';

import type { ReportOrder } from '../paymentRoutes';
import type { ApprovedForm } from '../paymentTypes';
import { buildReportPurchaseRequest } from './buildReportPurchaseRequest';

/**
 * Without a second argument packageCode is undefined, which lets a case show that the field is
 * then left out of the request.
 */
const paidBy = (paymentOption: string, packageCode?: string) => ({
  selectedPaymentMethod: { paymentOption, packageCode },
});

/**
 * Carries a card and a package even though it is paid by balance, so a case fails if either leaks
 * into a request that it does not pay for.
 */
const order: ReportOrder = {
  screenVariant: 'veltoraCreditScore',
  buyer: { memberType: 'G', tckn: '10000000146' },
  ...paidBy('H'),
  selectedCardForPayment: aCard(),
  selectedPackageForPayment: { packageCode: 'KLASIK' },
};
/**
 * What this buyer sends for a report about themselves. A case that overrides a key after the
 * spread changes its value but keeps its place, which matters because the order is compared.
 */
const own = { paymentType: 'H', requestedTckn: '10000000146', productId: '9' };
/**
 * The card from aCard() under the names and in the form that the request uses.
 */
const card = { creditCardNo: '1111222233334444', lastUsingDate: '1235', cvv: '123' };
const kodDegerList = [{ kod: 'PaRes', deger: 'x' }];

it.each<[string, Partial<ReportOrder> & { approval?: ApprovedForm }, object]>([
  ['the balance, without card or package', paidBy('H', 'SOLO'), { ...own, packageCode: 'SOLO' }],
  ['a package', paidBy('P', 'SOLO'), { ...own, paymentType: 'P', packageCode: 'KLASIK' }],
  ['a card', paidBy('K'), { ...own, paymentType: 'K', ...card }],
  [
    'a card that the bank has approved',
    { ...paidBy('K', 'SOLO'), approval: { transactionId: 'T1', kodDegerList } },
    {
      ...own,
      paymentType: 'K',
      packageCode: 'SAHSI_SOLO_SKOR',
      ...card,
      paymentModel: '3d',
      transactionId: 'T1',
      threeDResponseParams: { kodDegerList },
    },
  ],
  [
    "a cheque's drawer",
    { screenVariant: 'qrReport', kkckCheckInfo: { productId: '21', checkNo: 'QR' } },
    { ...own, productId: '21', packageCode: '', qrContent: 'QR' },
  ],
  [
    "a company's own risk report",
    { screenVariant: 'riskReport', buyer: { memberType: 'T', tckn: '10000000146', vkn: '1234567890' } },
    { paymentType: 'H', requestedVkn: '1234567890', productId: '3' },
  ],
  [
    'another person',
    {
      purchaseForOther: {
        type: 'personal',
        isThirdPartyPurchase: true,
        formData: { tcIdentityNumber: '20000000046', birthDate: '01.02.1990', phoneNumber: '+90 (500) 444 55 66' },
      },
    },
    {
      ...own,
      productId: '11',
      confirmationType: 'S',
      thirdPersonTckn: '20000000046',
      thirdPersonBirthday: '01021990',
      thirdPersonPhoneNo: '5004445566',
    },
  ],
  [
    'another company',
    {
      screenVariant: 'riskReport',
      purchaseForOther: { type: 'corporate', isThirdPartyPurchase: true, formData: { taxNumber: '9876543210' } },
    },
    { ...own, productId: '4', confirmationType: 'S', thirdOrganizationVkn: '9876543210' },
  ],
])('sends only what applies, in order, for %s', (_, { approval, ...fields }, request) => {
  // Entries are compared instead of objects because toEqual ignores key order and undefined
  // properties. As entries, a moved field or one that is present but undefined makes the case
  // fail.
  expect(Object.entries(buildReportPurchaseRequest({ ...order, ...fields }, approval))).toEqual(
    Object.entries(request),
  );
});
