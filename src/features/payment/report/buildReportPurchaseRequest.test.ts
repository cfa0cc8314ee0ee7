import { buildReportPurchaseRequest, type ReportOrder } from './buildReportPurchaseRequest';

const order: ReportOrder = {
  screenVariant: 'veltoraCreditScore',
  buyer: { memberType: 'G', tckn: '10000000146' },
  paymentType: 'H',
  cardData: {
    cardNumber: '1111 2222 3333 4444',
    nameOnCard: 'D Y',
    expiredDate: '12/35',
    cvv: '123',
    use3DSecure: true,
  },
};
const own = { paymentType: 'H', requestedTckn: '10000000146', productId: '9' };
const byCard = { ...own, paymentType: 'K', creditCardNo: '1111222233334444', lastUsingDate: '1235', cvv: '123' };
const kodDegerList = [{ kod: 'PaRes', deger: 'x' }];

it.each<[string, Partial<ReportOrder>, object]>([
  ['the balance, without the card', { packageCode: 'SOLO' }, { ...own, packageCode: 'SOLO' }],
  ['a card', { paymentType: 'K' }, byCard],
  [
    'a card that the bank has approved',
    { paymentType: 'K', bankApproval: { transactionId: 'T1', kodDegerList } },
    { ...byCard, paymentModel: '3d', transactionId: 'T1', threeDResponseParams: { kodDegerList } },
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
])('sends only what applies, in order, for %s', (_, fields, request) => {
  expect(Object.entries(buildReportPurchaseRequest({ ...order, ...fields }))).toEqual(Object.entries(request));
});
