import { PAYMENT_ERROR_CODES, PaymentOptionCode } from '@/features/payment/paymentCodes';
import type { PaymentFormContent, ReportPurchaseRequest, ThreeDFormRequest } from '@/features/payment/paymentTypes';
import type { ReportPurchaseResponse } from '@/features/payment/report/purchaseService';
import { Endpoints } from '@/services/endpoints';

import type { Api, MemberCall } from '../api';
import { accepted, refused } from '../envelope';
import { BANK_PATHS } from '../pages/bankPages';
import { forwardingForm } from '../pages/page';
import { chargeApproval, openCardPayment } from '../world/cardPayments';
import { kindOfCard } from '../world/cards';
import { spendPackageUse } from '../world/packages';
import { SINGLE_REPORTS } from '../world/prices';
import { addReport, reportDetailOf } from '../world/reports';

/** A purchase is read by its `status` alone: with "200" a refusal would pass for a sale. */
const notSold = (code: string, message: string) => ({ ...refused(code, message), status: '400' });

const NOT_ON_SALE = notSold('E402', 'Bu ürün şu anda satışta değil.');
const WRONG_BUYER = notSold('V005', 'Üyelik bilgileriniz doğrulanamadı.');
const NO_BALANCE = notSold('F100', 'Bakiyeniz bu işlem için yeterli değil.');
const NO_USES = notSold('F100', 'Paketinizde bu rapor için kullanım hakkı kalmadı.');
const CARD_DECLINED = notSold(PAYMENT_ERROR_CODES.BANK_ERROR, 'Bankanız ödemeyi onaylamadı.');

type Purchase = MemberCall<ReportPurchaseRequest>;

function chargeCard({ world, member, body }: Purchase, price: number) {
  if (body.paymentModel === '3d') return chargeApproval(world, member, price, body);
  return Boolean(body.creditCardNo) && ['ordinary', 'trusted'].includes(kindOfCard(body.creditCardNo));
}

/** Takes the payment, or gives the refusal. */
function collect(purchase: Purchase, price: number) {
  const { member, body } = purchase;
  switch (body.paymentType) {
    case PaymentOptionCode.BALANCE:
      if (member.balance < price) return NO_BALANCE;
      member.balance = Math.round((member.balance - price) * 100) / 100;
      return undefined;
    case PaymentOptionCode.PACKAGE:
      return spendPackageUse(member, body.packageCode, Number(body.productId)) ? undefined : NO_USES;
    case PaymentOptionCode.CREDIT_CARD:
      return chargeCard(purchase, price) ? undefined : CARD_DECLINED;
    default:
      return notSold(PAYMENT_ERROR_CODES.PAYMENT_GENERIC, 'Ödeme yöntemi geçersiz.');
  }
}

export function purchaseRoutes(api: Api) {
  api.member<ThreeDFormRequest, PaymentFormContent>(Endpoints.Payment.ThreeDForm, ({ body, member, world, reply }) => {
    if (kindOfCard(body.kartNo) === 'foreign') return CARD_DECLINED;
    const { transactionId } = openCardPayment(world, member, body);
    const bank = `${reply.request.protocol}://${reply.request.host}${BANK_PATHS.start}`;
    return { ...accepted, transactionId, formContent: forwardingForm(bank, { transactionId }) };
  });

  api.member<ReportPurchaseRequest, ReportPurchaseResponse>(Endpoints.Report.Requests, purchase => {
    const { member, body } = purchase;
    const product = SINGLE_REPORTS[body.productId];
    if (!product) return NOT_ON_SALE;
    if (member.company ? body.requestedVkn !== member.company.vkn : body.requestedTckn !== member.tckn) {
      return WRONG_BUYER;
    }
    const refusal = collect(purchase, product.price);
    return refusal ?? { ...accepted, reportDetail: reportDetailOf(member, addReport(member, Number(body.productId))) };
  });
}
