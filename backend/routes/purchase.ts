/*
 * Sells single reports and packages, and opens the card payments that go through the bank's pages.
 * A card sale may take two steps: a form handler opens a payment and returns its transaction id,
 * and the later sale request brings that id back as an approval. Both sales run their checks
 * first, then `collect`, which charges and records the purchase, and only then hand over the
 * goods. Refusals are returned as values, so a sale must stop as soon as it gets one.
 */
import type { PackagePurchaseRequest, PackagePurchaseResponse } from '@/features/packages/packageTypes';
import { PAYMENT_ERROR_CODES, PaymentOptionCode, THREE_D_SECURE_PATHS } from '@/features/payment/paymentCodes';
import type * as Wire from '@/features/payment/paymentTypes';
import type { ReportPurchaseResponse } from '@/features/payment/sale/purchaseService';
import { Endpoints } from '@/services/endpoints';

import type { Api, MemberCall } from '../api';
import { accepted, refused } from '../envelope';
import { BANK_PATHS } from '../pages/bankPages';
import { forwardingForm } from '../pages/page';
import { chargeApproval, openCardPayment, type BankApproval } from '../world/cardPayments';
import { kindOfCard, TEST_CARDS } from '../world/cards';
import { CATALOGUE } from '../world/catalogue';
import { checkedAddress } from '../world/invoiceAddress';
import { fullName, type Member } from '../world/members';
import { anOwnedPackage, spendPackageUse } from '../world/packages';
import { SINGLE_REPORTS } from '../world/prices';
import type { Purchase } from '../world/purchases';
import { scannedLeafOf } from '../world/qrChequeReport';
import { findOtherParty, requestReport } from '../world/reportRequests';
import { addReport, maskedName, reportDetailOf } from '../world/reports';
import type { World } from '../world/world';

const { Payment, Report } = Endpoints;
const { BALANCE, BKM, CREDIT_CARD, PACKAGE } = PaymentOptionCode;

/** A report's purchase is read by its `status` alone: with "200" a refusal would pass for a sale. */
const notSold = (code: string, message: string) => ({ ...refused(code, message), status: '400' });

const NOT_ON_SALE = notSold('E402', 'Bu ürün şu anda satışta değil.');
const WRONG_BUYER = notSold('V005', 'Üyelik bilgileriniz doğrulanamadı.');
const NO_BALANCE = notSold('F100', 'Bakiyeniz bu işlem için yeterli değil.');
const NO_USES = notSold('F100', 'Paketinizde bu rapor için kullanım hakkı kalmadı.');
const NO_ADDRESS = notSold(PAYMENT_ERROR_CODES.BILL_ADDRESS_INFO_ERROR, 'Fatura adresiniz bulunamadı.');
const NO_FIRST_DATE = notSold('F100', 'İlk rapor üretim tarihi gereklidir.');
const CARD_DECLINED = notSold(PAYMENT_ERROR_CODES.BANK_ERROR, 'Bankanız ödemeyi onaylamadı.');
/**
 * The keys are the strings that `findOtherParty` returns when it finds nobody to name, so a new
 * outcome there needs an entry here.
 */
const NO_OTHER_PARTY = {
  unknown: notSold(PAYMENT_ERROR_CODES.MEMBERSHIP_EXISTS, 'Girdiğiniz bilgilere ait Veltora üyeliği bulunamadı.'),
  unproven: notSold(PAYMENT_ERROR_CODES.PAYMENT_ERROR_ACTION_CONTACT_INFO_ERROR, 'Girdiğiniz bilgiler doğrulanamadı.'),
};

/** What a sale costs, and the member's means. */
interface Bill extends Omit<Purchase, 'at'> {
  /**
   * `charge` looks at the card number only if there is no approval.
   */
  cardNumber?: string;
  approval?: BankApproval;
  payingPackage?: string;
}

/**
 * Returns undefined once the payment is taken, or the refusal. It changes the balance or the
 * package uses straight away and nothing here gives them back, so callers must finish every other
 * check beforehand.
 */
function charge(world: World, member: Member, { paymentType, amount, productId, ...means }: Bill) {
  switch (paymentType) {
    case BALANCE:
      if (member.balance < amount) return NO_BALANCE;
      // Rounds to two decimals, because binary fractions drift: 0.3 - 0.1 gives
      // 0.19999999999999998, which is stored as 0.2.
      member.balance = Math.round((member.balance - amount) * 100) / 100;
      return undefined;
    case PACKAGE:
      // Needs a product whose use can be spent. `sellPackage` passes no `productId`, so a package
      // cannot be bought with another package.
      return productId && spendPackageUse(member, means.payingPackage, productId) ? undefined : NO_USES;
    case BKM:
    case CREDIT_CARD: {
      // With an approval, `chargeApproval` alone decides. Without one, only ordinary and trusted
      // cards go through; a debit card is declined here, in line with the 3-D Secure step that
      // `ThreeDRequired` asks for.
      const isCharged = means.approval
        ? chargeApproval(world, member, amount, means.approval)
        : means.cardNumber && ['ordinary', 'trusted'].includes(kindOfCard(means.cardNumber));
      return isCharged ? undefined : CARD_DECLINED;
    }
    default:
      return notSold(PAYMENT_ERROR_CODES.PAYMENT_GENERIC, 'Ödeme yöntemi geçersiz.');
  }
}

/** Takes the payment and records the purchase, or gives the refusal. */
function collect(world: World, member: Member, bill: Bill) {
  // The purchase is recorded only after the charge succeeded, so `member.purchases` holds no
  // failed attempts. Paying with a package records an amount of 0, as a use is spent and no money.
  const { name, packageCode, productId, paymentType } = bill;
  const refusal = charge(world, member, bill);
  const amount = paymentType === PACKAGE ? 0 : bill.amount;
  if (!refusal) member.purchases.push({ at: new Date(), name, packageCode, productId, paymentType, amount });
  return refusal;
}

function sellReport({ world, member, body }: MemberCall<Wire.ReportPurchaseRequest>): ReportPurchaseResponse {
  const product = SINGLE_REPORTS[body.productId];
  const productId = Number(body.productId);
  if (!product) return NOT_ON_SALE;
  // Members buy in their own name: one with a company must send its `vkn`, anyone else their own
  // `tckn`. This holds even if the report is about another party.
  if (member.company ? body.requestedVkn !== member.company.vkn : body.requestedTckn !== member.tckn) {
    return WRONG_BUYER;
  }
  // Three outcomes: a falsy value when no `confirmationType` is sent and the report is about the
  // buyer, a string when the other party could not be confirmed, or that party as a member.
  const owner =
    body.confirmationType &&
    findOtherParty(world, {
      vkn: body.thirdOrganizationVkn,
      tckn: body.thirdPersonTckn,
      birthday: body.thirdPersonBirthday,
      phone: body.thirdPersonPhoneNo,
    });
  if (typeof owner === 'string') return NO_OTHER_PARTY[owner];

  // The whole body serves as the approval, but only if it names a `paymentModel`; otherwise the
  // card number is judged by itself.
  const refusal = collect(world, member, {
    name: product.name,
    packageCode: product.packageCode,
    productId,
    amount: product.price,
    paymentType: body.paymentType,
    cardNumber: body.creditCardNo,
    approval: body.paymentModel && body,
    payingPackage: body.packageCode,
  });
  if (refusal) return refusal;

  // A report about someone else goes through a request to its owner and may not exist yet. The
  // sale is accepted all the same, with `reportDetail` left undefined.
  const report = owner
    ? requestReport(world, member, owner, productId).report
    : addReport(member, productId, { scanned: scannedLeafOf(world, body.qrContent) });
  return { ...accepted, reportDetail: report && reportDetailOf(member, report) };
}

function sellPackage({ world, member, body }: MemberCall<PackagePurchaseRequest>): PackagePurchaseResponse {
  const offer = CATALOGUE.find(({ paketKodu }) => paketKodu === body.paketKodu);
  // Checked before payment but saved on the member only after it, so a failed sale leaves the
  // former invoice address in place.
  const address = checkedAddress(body.adres, body.il, body.ilce);
  if (!offer) return NOT_ON_SALE;
  if (!address) return NO_ADDRESS;
  // Some packages need a first report date. Only its shape is tested, exactly eight digits:
  // 01022030 passes, while 1.2.2030 or a missing date is refused.
  if (offer.ilkRaporUretimiZorunlu && !/^\d{8}$/.test(body.ilkRaporUretimTarihi ?? '')) return NO_FIRST_DATE;

  // `siparisNo` is the name under which the BKM form handler gives out its transaction id, so it
  // is put back as `transactionId` for the charge. Without it, the body counts as an approval only
  // if `odemeModel` is set.
  const refusal = collect(world, member, {
    name: offer.paketAdi,
    packageCode: offer.paketKodu,
    amount: offer.paketFiyati,
    paymentType: body.odemeSekli,
    cardNumber: body.kartNo,
    approval: body.siparisNo ? { ...body, transactionId: body.siparisNo } : body.odemeModel && body,
  });
  if (refusal) return refusal;

  // Created after the payment, so a refusal leaves no package behind. The buyer gets its
  // `packageSaleId`, the key by which later calls find the package.
  const owned = anOwnedPackage(offer.paketKodu, { boughtDaysAgo: 0, firstReportDate: body.ilkRaporUretimTarihi });
  member.packages.push(owned);
  member.invoiceAddress = address;
  return { ...accepted, paketSatisId: owned.packageSaleId };
}

export function purchaseRoutes(api: Api) {
  // Foreign cards are turned away before a payment is opened. The form carries nothing but the
  // transaction id, so the bank's page has to find the payment by it.
  api.member<Wire.ThreeDFormRequest, Wire.PaymentFormContent>(Payment.ThreeDForm, ({ body, member, world, reply }) => {
    if (kindOfCard(body.kartNo) === 'foreign') return CARD_DECLINED;
    const { transactionId } = openCardPayment(world, member, body);
    const bank = `${reply.request.protocol}://${reply.request.host}${BANK_PATHS.start}`;
    return { ...accepted, transactionId, formContent: forwardingForm(bank, { transactionId }) };
  });

  // The bank's pages stand in for those of BKM Express, which knows the member's card and the return addresses itself.
  api.member<Wire.BkmExpressFormRequest, Wire.PaymentFormContent>(
    Payment.ThirdParty,
    ({ body, member, world, reply }) => {
      // Built from the request itself, so the bank's pages and the return addresses use the host
      // by which the client reached this server.
      const origin = `${reply.request.protocol}://${reply.request.host}`;
      const { transactionId } = openCardPayment(world, member, {
        satisTutar: body.satisTutar,
        kartNo: TEST_CARDS.ordinary,
        successUrl: origin + THREE_D_SECURE_PATHS.success,
        errorUrl: origin + THREE_D_SECURE_PATHS.error,
      });
      return {
        ...accepted,
        siparisNo: transactionId,
        formContent: forwardingForm(origin + BANK_PATHS.start, { transactionId }),
      };
    },
  );

  api.member<Wire.CheckMemberRequest, Wire.CheckMemberResponse>(Report.CheckMember, ({ body, world }) => {
    // A body with a `vkn` describes a company and is passed on as it is; for a person the phone
    // number has to be renamed first.
    const party = findOtherParty(world, 'vkn' in body ? body : { ...body, phone: body.thirdPersonPhoneNo });
    if (typeof party === 'string') return NO_OTHER_PARTY[party];
    // Shows just enough to recognise the party: the phone keeps its first three and last two
    // characters, so abcdefghij becomes abc*****ij.
    return {
      ...accepted,
      adSoyad: maskedName(fullName(party)),
      firmaUnvan: party.company?.name,
      cellPhone: `${party.phone.slice(0, 3)}*****${party.phone.slice(-2)}`,
    };
  });

  api.member(Report.Requests, sellReport);
  api.member(Payment.SellPackage, sellPackage);
}
